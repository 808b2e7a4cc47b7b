import { Announcements } from './Announcements';
import { AppRedirection } from './AppRedirection';
import { Banners } from './Banners';
import { Links5813 } from './Links5813';
import { NewNFO } from './NewNFO';

/** Whatever wants to be noticed, in its order. */
export const NoticeBoard = () => (
  <>
    <Announcements />
    <Links5813 />
    <Banners />
    <AppRedirection />
    <NewNFO />
  </>
);
