import type { FastifyRequest } from 'fastify';

interface UploadedFile {
  filename: string;
  mimetype: string;
  bytes: Buffer;
}

type FormField = [name: string, value: string | UploadedFile];

/** What a request carried: the fields of a form in their order, repeated names kept, or a JSON record. */
export class Fields {
  private readonly entries: [string, unknown][];

  constructor(readonly sent: FormField[] | Record<string, unknown>) {
    this.entries = Array.isArray(sent) ? sent : Object.entries(sent);
  }

  all(name: string) {
    return this.entries.filter(([field]) => field === name).map(([, value]) => value);
  }

  text(name: string) {
    const [value] = this.all(name);
    return typeof value === 'string' || typeof value === 'number' || typeof value === 'boolean' ? String(value) : '';
  }

  /** NaN for anything that is not wholly a number, an empty field among them. */
  number(name: string) {
    const text = this.text(name).trim();
    return text ? Number(text) : NaN;
  }

  file(name: string) {
    const [value] = this.all(name);
    return value && typeof value === 'object' && 'bytes' in value ? (value as UploadedFile) : undefined;
  }
}

export async function readFields(request: FastifyRequest): Promise<Fields> {
  if (request.isMultipart()) {
    const form: FormField[] = [];
    for await (const part of request.parts()) {
      if (part.type === 'field') form.push([part.fieldname, String(part.value)]);
      else {
        const { filename, mimetype } = part;
        form.push([part.fieldname, { filename, mimetype, bytes: await part.toBuffer() }]);
      }
    }
    return new Fields(form);
  }
  const body = request.body as FormField[] | Record<string, unknown> | null | undefined;
  return new Fields(body ?? Object.entries(request.query as Record<string, string>));
}
