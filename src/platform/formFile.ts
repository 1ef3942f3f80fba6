import type { FormFile } from './formFileType';

/** The platform reads the file itself while it sends the form. */
export async function appendFile(form: FormData, part: string, { uri, fileName, type }: FormFile) {
  form.append(part, { uri, name: fileName, type } as unknown as Blob);
}
