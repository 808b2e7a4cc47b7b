/** A browser shows and sends the drawing's data as they are. */
export const keepDrawing = async (address: string) => address;
