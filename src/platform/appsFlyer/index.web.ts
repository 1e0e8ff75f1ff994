export * from './recorded'
