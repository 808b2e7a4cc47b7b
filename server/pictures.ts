import { pictures } from './data/pictures';

const folder = '/pictures/';

export const pictureURL = (platform: string, name: string) => `${platform}${folder}${name}`;

export const pictureAt = (path: string) => (path.startsWith(folder) ? pictures[path.slice(folder.length)] : undefined);
