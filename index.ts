// Modules run at first use, so what must run at start, and in this order, is imported here for its effect.
import '@expo/metro-runtime'
import './src/app/start'
