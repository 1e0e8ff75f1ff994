import { plainFont } from '../fonts/plainFont'

/**
 * These are the rules that the map library needs from its style sheet. The full sheet would load with the app's first
 * page, and most of it is for controls, tiles and popups that we do not use.
 */
export const styles = `
.leaflet-container { overflow: hidden; -webkit-tap-highlight-color: transparent; }
.leaflet-container { outline: none; }
.leaflet-container:focus-visible:not(.map-pressed)::after { content: ''; position: absolute; inset: 0; z-index: 1000; border: 2px solid; pointer-events: none; }
.leaflet-pane, .leaflet-marker-icon, .leaflet-pane > canvas { position: absolute; left: 0; top: 0; }
.leaflet-pane { z-index: 400; }
.leaflet-marker-pane { z-index: 600; }
.leaflet-pane > canvas { z-index: 100; }
.leaflet-marker-icon { user-select: none; pointer-events: none; }
.leaflet-touch-drag.leaflet-touch-zoom { touch-action: none; }
.leaflet-zoom-animated { transform-origin: 0 0; }
.leaflet-zoom-anim .leaflet-zoom-animated { transition: transform 0.25s cubic-bezier(0, 0, 0.25, 1); }
.leaflet-grab { cursor: grab; }
.leaflet-dragging .leaflet-grab { cursor: grabbing; }
.map-town { font: 500 12px ${plainFont}; white-space: nowrap; }
.map-town > span { position: absolute; transform: translate(-50%, 5px); }
.map-town::before { content: ''; position: absolute; width: 5px; height: 5px; margin: -3px; border-radius: 50%; background: currentColor; }
.map-town-1 { font-size: 13px; font-weight: 600; }
.map-here { width: 14px; height: 14px; margin: -10px; border: 3px solid #fff; border-radius: 50%; background: #0e5fc9; box-shadow: 0 0 0 8px #0e5fc933, 0 1px 4px #0006; }
`
