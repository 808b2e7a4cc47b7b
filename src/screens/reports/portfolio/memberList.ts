import { orNone } from '@/api/questions';
import { listIn, type Fields } from '@/utils/fields';

/** Of a member who has none, the platform refuses the list or has null in its place. What else is no list says nothing. */
export const memberList = <Item>(read: (entry: Fields) => Item) =>
  orNone<Item[]>([], ({ data }) => (data === null ? [] : listIn(data, read)));
