export const pictureViewer = {
  download: 'Save to the phone',
  downloadSuccess: 'Image downloaded successfully',
  confirm: {
    title: 'Confirm Deletion',
    message: 'Are you sure? This cannot be undone.',
  },
} as const;
