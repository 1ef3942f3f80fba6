import type { FormFile } from './formFileType';

export async function appendFile(form: FormData, part: string, { uri, fileName, type }: FormFile) {
  const content = await (await fetch(uri)).blob();
  form.append(part, new Blob([content], { type }), fileName);
}
