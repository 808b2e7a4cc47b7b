export interface PickedFile {
  uri: string;
  name: string;
  type: string;
}

/** The phone's HTTP client reads the file at its address while it sends. */
export async function appendFile(form: FormData, field: string, file: PickedFile) {
  form.append(field, file as unknown as Blob);
}
