import { listOrNone } from '@/api/questions';
import { listIn, type Fields } from '@/utils/fields';

/** BSE's records count whatever the status says. Without them a no means that there are none, and a yes says nothing. */
export const recordsIn =
  <Item>(read: (record: Fields) => Item) =>
  (reply: Fields) =>
    listIn(reply.data, read) ?? listOrNone(read)(reply);
