export const videoPlayer = {
  normalPlaybackSpeed: 'Normal',
  showControls: 'Show controls',
  hideControls: 'Hide controls',
  pause: 'Pause',
  backward: '10 seconds back',
  forward: '10 seconds ahead',
  soundOn: 'Sound on',
  soundOff: 'Sound off',
  fillScreen: 'Fill the screen',
  wholePicture: 'Show the whole picture',
  position: 'Position',
  speed: 'Speed',
} as const;
