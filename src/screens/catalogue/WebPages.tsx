import { useState } from 'react';

import { CustomButton } from '@/components/buttons';
import { WebViewComponent } from '@/components/WebViewComponent';
import { localServer } from '@/platform/localServer';

import { Sample, Shelf } from './Shelf';

const nowhere = 'https://partner.example/start';
const generated = `<!doctype html><body style="font: 16px sans-serif"><h1>Made by the app</h1></body>`;

export function WebPages() {
  const [shown, setShown] = useState<{ url?: string; html?: string; title?: string }>();
  if (shown) {
    return (
      <WebViewComponent
        {...shown}
        openURLsInBrowser={['broker.example']}
        navigation={{ goBack: () => setShown(undefined) }}
      />
    );
  }
  return (
    <Shelf>
      <Sample name="Web view">
        <CustomButton
          text="A partner's page"
          onPress={() => setShown({ url: `${localServer.outside}/vendrel/withdraw` })}
        />
        <CustomButton
          text="A page that cannot be loaded"
          onPress={() => setShown({ url: nowhere, title: 'Payment' })}
        />
        <CustomButton text="A page of the app's own" onPress={() => setShown({ html: generated, title: 'Report' })} />
      </Sample>
    </Shelf>
  );
}
