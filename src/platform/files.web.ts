// A browser keeps no copies of picked files.
export const deletePath = async () => {};
export const namesInFolder = async (): Promise<string[]> => [];
