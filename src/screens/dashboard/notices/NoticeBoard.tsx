import { Announcements } from './Announcements';
import { AppRedirection } from './AppRedirection';
import { Banners } from './Banners';
import { Custom5813 } from './Custom5813';
import { NewNFO } from './NewNFO';

/** Whatever wants to be noticed, in its order. */
export const NoticeBoard = () => (
  <>
    <Announcements />
    <Custom5813 />
    <Banners />
    <AppRedirection />
    <NewNFO />
  </>
);
