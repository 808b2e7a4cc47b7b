import type { ComponentProps, ReactElement } from 'react';

import type { FigureProps } from '@/components/Figures';
import type { Answered } from '@/session/answers';

import type { Cart, CartClient, CartLine } from '../exchanges/cart';
import type { Exchange } from '../exchanges/exchange';
import { useResting } from '../exchanges/waiting';
import { ClientCard } from '../parts/ClientCard';
import { OrderList } from '../parts/OrderList';

import { SectionOfCart } from './SectionOfCart';
import type { OpenCard } from './useOpenCard';
import { useTicks } from './useTicks';

type Section = ComponentProps<typeof SectionOfCart>;

interface Props<Client extends CartClient> {
  exchange: Exchange;
  asked: Answered<Cart<Client>>;
  /** Stands above the list. */
  notice?: ReactElement;
  card: OpenCard;
  /** What the exchange calls a client's code, … */
  codeName: string;
  /** … and what else it knows a client by. */
  nameOf: (client: Client) => FigureProps;
  onOpen?: (client: Client) => void;
  onDelete: (line: CartLine) => void;
  onTerms: () => void;
  /** How the orders of a section are placed. */
  placing: (
    client: Client,
    section: Client['sections'][number],
    isLocked: boolean,
  ) => Pick<Section, 'isLocked' | 'onPlace' | 'ticks' | 'messages' | 'children'>;
}

/** An exchange's cart, one card for each client, whose orders are placed section by section. */
export function ClientsOfCart<Client extends CartClient>({
  exchange: { name },
  asked,
  notice,
  card,
  codeName,
  nameOf,
  onOpen,
  onDelete,
  onTerms,
  placing,
}: Props<Client>) {
  const isResting = useResting(name);
  const acceptances = useTicks();
  return (
    <OrderList
      notice={notice}
      asked={asked}
      items={asked.answer?.clients}
      keyOf={({ key }) => key}
      none="No items available in cart."
      what="Your cart"
      draw={(client, isLocked) => (
        <ClientCard
          name={client.name}
          clientId={client.clientId}
          code={client.clientCode}
          codeName={codeName}
          facts={[
            { label: 'Client ID', value: client.clientId },
            nameOf(client),
            { label: 'Orders', value: client.orders },
          ]}
          isOpen={card.isOpen(client)}
          onPress={() => {
            card.toggle(client);
            onOpen?.(client);
          }}
        >
          {client.sections.map((section) => (
            <SectionOfCart
              key={section.title}
              section={section}
              codeName={codeName}
              isResting={isResting}
              isAccepted={acceptances.isTicked(client.key + section.title)}
              onAccept={(isAccepted) => acceptances.tick([client.key + section.title], isAccepted)}
              onDelete={onDelete}
              onTerms={onTerms}
              {...placing(client, section, isLocked)}
            />
          ))}
        </ClientCard>
      )}
    />
  );
}
