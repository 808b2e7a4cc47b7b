import { pictures } from './data/pictures';

const folder = '/pictures/';

export const pictureURL = (platform: string, name: string) => `${platform}${folder}${name}`;

export function pictureAt(path: string) {
  const picture = path.startsWith(folder) ? pictures[path.slice(folder.length)] : undefined;
  return picture === undefined ? undefined : Buffer.from(picture);
}
