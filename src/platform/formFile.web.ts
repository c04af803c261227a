import type { AppendFile } from './formFile';

export const appendFile: AppendFile = async (form, field, { path, name, type }) => {
  const content = await (await fetch(path)).blob();
  form.append(field, new File([content], name, { type }));
};
