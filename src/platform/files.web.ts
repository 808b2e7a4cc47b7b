/** A browser's copy of a picked file lives in memory. */
export const deletePath = async (address: string) => URL.revokeObjectURL(address);
export const namesInFolder = async (): Promise<string[]> => [];
export const deletePapers = async () => {};
