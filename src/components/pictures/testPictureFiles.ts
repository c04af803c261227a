import type { PictureFiles } from '@/platform/pictureFiles';

/** What the phone keeps: by name, the file that each is a copy of. */
export const keptFiles = new Map<string, string>();

export const pictureFiles: Pick<PictureFiles, 'keep' | 'find' | 'remove'> = {
  async keep(path, name) {
    keptFiles.set(name, path);
    return name;
  },
  find: async (name) => (keptFiles.has(name) ? name : undefined),
  remove: async (name) => void keptFiles.delete(name),
};
