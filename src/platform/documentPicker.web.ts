import type { PickedFile } from './formFile';

export const pickDocument = (type: string) =>
  new Promise<PickedFile | undefined>((resolve) => {
    const field = document.createElement('input');
    field.type = 'file';
    field.accept = type;
    field.onchange = () => {
      const file = field.files?.[0];
      resolve(file && { uri: URL.createObjectURL(file), name: file.name, type: file.type || type });
    };
    field.oncancel = () => resolve(undefined);
    field.click();
  });
