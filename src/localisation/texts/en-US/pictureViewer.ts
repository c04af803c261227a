export const pictureViewer = {
  download: 'Save to phone',
  downloadSuccess: 'Image downloaded successfully',
  replace: 'Replace',
  picture: 'Picture',
  confirm: {
    title: 'Confirm Deletion',
    message: 'Are you sure? This cannot be undone.',
  },
} as const;
