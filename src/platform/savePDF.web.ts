/** The browser puts it into its folder for downloads. */
export async function savePDF(name: string, base64: string, _title: string): Promise<string | undefined> {
  // After atob each character stands for one byte, from 0 to 255.
  const bytes = Uint8Array.from(atob(base64), (letter) => letter.charCodeAt(0));
  const address = URL.createObjectURL(new Blob([bytes], { type: 'application/pdf' }));
  const link = Object.assign(document.createElement('a'), { href: address, download: name });
  link.click();
  // Frees the memory, but late, as the browser may still be reading the address after the click.
  setTimeout(() => URL.revokeObjectURL(address), 10_000);
  return 'downloads folder';
}
