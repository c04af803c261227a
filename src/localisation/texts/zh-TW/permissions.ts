export const permissions = {
  cameraDenied: '請允許使用相機。點這裡更改設定。',
  libraryDenied: '請允許存取照片。點這裡更改設定。',
} as const;
