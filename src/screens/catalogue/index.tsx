import { useState, type ComponentType } from 'react';
import { ScrollView } from 'react-native';

import { InvestRow } from '@/components/investWidgets';
import { Page } from '@/components/Page';
import { askedCatalogue, brand } from '@/config/brand';

import { Answers } from './Answers';
import { Bars } from './Bars';
import { Buttons } from './Buttons';
import { Charts } from './Charts';
import { Choices } from './Choices';
import { Fields } from './Fields';
import { Forms } from './Forms';
import { Look } from './Look';
import { Messages } from './Messages';
import { Pages } from './Pages';
import { Pictures } from './Pictures';
import { Papers } from './Papers';
import { PopUps } from './PopUps';
import { Refreshing } from './Refreshing';
import { Tiles } from './Tiles';
import { Totals } from './Totals';
import { Waiting } from './Waiting';
import { WebPages } from './WebPages';
import { Widgets } from './Widgets';
import { Wizards } from './Wizards';

const parts: Record<string, ComponentType> = {
  Buttons,
  Bars,
  Widgets,
  Forms,
  Fields,
  Choices,
  Wizards,
  Tiles,
  Totals,
  Charts,
  Papers,
  Messages,
  WebPages,
  Pages,
  PopUps,
  Waiting,
  Refreshing,
  Answers,
  Pictures,
  Look,
};

/** Every widget in its states, to try a change or a brand's colours. It is no part of a release. */
export default function Catalogue() {
  const [name, setName] = useState(askedCatalogue ?? '');
  const Part = parts[name];
  return (
    <Page title={name || `Widgets of ${brand.displayName}`} showLeft={!!name} leftAction={() => setName('')}>
      {Part ? (
        <Part />
      ) : (
        <ScrollView>
          {Object.keys(parts).map((part) => (
            <InvestRow key={part} label={part} onPress={() => setName(part)} />
          ))}
        </ScrollView>
      )}
    </Page>
  );
}
