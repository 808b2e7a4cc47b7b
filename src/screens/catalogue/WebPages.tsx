import { useState } from 'react';

import { CustomButton } from '@/components/buttons';
import { WebViewComponent } from '@/components/WebViewComponent';

import { Sample, Shelf } from './Shelf';

const generated = `<!doctype html>
<body style="font: 16px sans-serif"><h1 id="stored"></h1>
<script>
  let found = 'nothing to see';
  try { found = localStorage.length + ' entries' } catch {}
  document.getElementById('stored').textContent = 'Stored: ' + found;
</script>`;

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
        <CustomButton text="A partner's page" onPress={() => setShown({ url: 'https://partner.example/start' })} />
        <CustomButton text="A page of the app's own" onPress={() => setShown({ html: generated, title: 'Report' })} />
      </Sample>
    </Shelf>
  );
}
