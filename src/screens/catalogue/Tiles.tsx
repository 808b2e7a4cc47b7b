import Wallet from 'lucide-react-native/icons/wallet';
import { View } from 'react-native';

import { Card } from '@/components/Card';
import { asides, FigureRows, Figures } from '@/components/Figures';
import { MFInfoView } from '@/components/MFInfoView';
import { Text } from '@/components/Text';

import { Sample, Shelf } from './Shelf';

const row = { flexDirection: 'row' } as const;

export const Tiles = () => (
  <Shelf>
    <Sample name="A card">
      <Card>
        <Text look="title">Mutual funds</Text>
        <Text look="value">₹1,40,98,449</Text>
        <Figures
          of={[
            { label: 'Invested', value: '₹1,00,16,000' },
            { label: 'Gain', value: '₹40,82,449', tone: 'gain' },
            { label: 'Not known' },
          ]}
        />
      </Card>
    </Sample>
    <Sample name="A card that is about one of its figures">
      <Card>
        <FigureRows
          of={[
            [
              { label: 'Total Units', value: '4,457.794', look: 'aside' },
              { label: 'Free Units', value: '4,423.331', look: 'aside' },
              { label: 'Current Value', value: '₹36,21,751', look: 'total' },
            ],
            asides([
              { label: '1 Year', value: '9.50%' },
              { label: '3 Years', value: '10.29%' },
              { label: '5 Years', value: '10.45%' },
            ]),
          ]}
        />
      </Card>
    </Sample>
    <Sample name="Tiles: with a picture, leading on, too long, loading, unknown">
      <Card>
        <View style={row}>
          <MFInfoView image={Wallet} title="Invested" value="₹1,00,16,000" />
          <MFInfoView title="XIRR" value="10.66%" tone="gain" onPress={() => {}} />
        </View>
        <View style={row}>
          <MFInfoView title="Total Profit / Loss" value="₹-1,23,45,67,890.55" tone="loss" />
          <MFInfoView title="Absolute Return" isLoading />
          <MFInfoView title="SIPs" />
        </View>
      </Card>
    </Sample>
  </Shelf>
);
