import { useState } from 'react';

import { ifSet } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { Page } from '@/components/Page';
import { TabbedPages } from '@/components/TabbedPages';
import { useParams } from '@/session/navigator';
import { getArnIDforAPI } from '@/session/sessionStore';

import { termsWithBreaks } from '../exchanges/terms';
import { useTerms } from '../parts/useTerms';

import { cartKinds } from './cart';
import { CartPage } from './CartPage';

const conditions = () => ({
  url: API_URLS.bseTermsAndConditions,
  form: { arnId: getArnIDforAPI() },
  read: ifSet(termsWithBreaks),
});

/** MFU's cart, with a page for each kind of order. */
export function MfuCheckoutScreen() {
  const { comeFrom } = useParams('MFUCheckout');
  const [place, setPlace] = useState(comeFrom || 0);
  const terms = useTerms(conditions);
  const { title, type } = cartKinds[place] ?? cartKinds[0];
  return (
    <Page title={`Checkout ${type === 'NFO' ? type : title}`} isBusy={terms.isOpening}>
      <TabbedPages
        label="Kinds of orders"
        index={place}
        onIndexChange={setPlace}
        pages={cartKinds.map((kind) => ({
          title: kind.title,
          page: () => <CartPage type={kind.type} onTerms={terms.openTerms} />,
        }))}
      />
      {terms.sheet}
    </Page>
  );
}
