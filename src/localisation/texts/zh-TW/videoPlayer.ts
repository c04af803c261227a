export const videoPlayer = {
  normalPlaybackSpeed: '正常',
  showControls: '顯示控制列',
  hideControls: '隱藏控制列',
  pause: '暫停',
  backward: '倒退 10 秒',
  forward: '快轉 10 秒',
  soundOn: '開啟聲音',
  soundOff: '關閉聲音',
  fillScreen: '填滿螢幕',
  wholePicture: '顯示完整畫面',
  position: '播放位置',
  speed: '播放速度',
} as const;
