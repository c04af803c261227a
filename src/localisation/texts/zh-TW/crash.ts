export const crash = {
  errorName: '錯誤名稱',
  errorMessage: '錯誤訊息',
  errorStack: '錯誤堆疊',
  title: '哎呀，App 出了點問題',
  messagePart1: '很抱歉造成妳的不便！這個問題可能已經修正，請看看是否',
  messageLink: '有新版本可下載',
  messagePart2: '。如果再次發生，請把下方的錯誤資訊傳給我們，我們會盡快處理。',
  restartMessage: '妳儲存的資料都還在，重新啟動 App 就能繼續。',
  buttons: {
    restart: '重新啟動 App',
    withoutWorkout: '捨棄未完成的訓練並重新啟動',
    contact: '傳送錯誤資訊',
  },
} as const;
