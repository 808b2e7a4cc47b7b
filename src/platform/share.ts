import { Share } from 'react-native';

export interface Shared {
  /** The subject of a mail, and the title above Android's choice of apps. */
  title: string;
  text: string;
  /** Where the text does not name it, iOS shows it as a page of its own; Android takes the text alone. */
  link: string;
}

export function share({ title, text, link }: Shared) {
  Share.share(
    { message: text, url: text.includes(link) ? undefined : link },
    { subject: title, dialogTitle: title },
  ).catch(() => {});
}
