import Bank from 'lucide-react-native/icons/landmark';
import { useState } from 'react';
import { View } from 'react-native';

import { ClientDetailCard } from '@/components/ClientDetailCard';
import { DocumentPickerView } from '@/components/DocumentPickerView';
import { Expander } from '@/components/Expander';
import { FigureLine, Figures } from '@/components/Figures';
import { InitialBadge } from '@/components/InitialBadge';
import {
  Divider,
  HeaderDetailView,
  InfoView,
  InvestRow,
  PageControlView,
  VuvodoRifoView,
  infoCenterViewStyle,
  infoLeftViewStyle,
  infoRightViewStyle,
} from '@/components/investWidgets';
import { colors } from '@/theme/colors';

import { Sample, Shelf } from './Shelf';

const row = { flexDirection: 'row' } as const;
const circle = { borderRadius: 30, backgroundColor: `${colors.appPrimaryColor}20` };

export function Widgets() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Shelf>
      <Sample name="Menu cards">
        <InvestRow image={Bank} imageStyle={{ tintColor: colors.appPrimaryColor }} label="Purchase" />
        <InvestRow
          image={Bank}
          imageStyle={{ tintColor: colors.appPrimaryColor }}
          showCircularView
          imageCircleViewStyle={circle}
          label="Transfer between schemes of one house"
          subLabel="Switch and systematic transfer plan, for all members of the family"
        />
        <InvestRow image={Bank} label="Below a rule" isDivider />
      </Sample>
      <Sample name="Rules of 100 and 60 per cent">
        <Divider />
        <Divider width={60} margin={10} />
      </Sample>
      <Sample name="Label over value">
        <View style={row}>
          <VuvodoRifoView title="Folio" detail="1234567/89" viewStyle={infoLeftViewStyle} />
          <VuvodoRifoView title="Units" detail="1,204.332" viewStyle={infoCenterViewStyle} />
          <VuvodoRifoView title="Amount" detail="₹12,34,567" viewStyle={infoRightViewStyle} />
        </View>
      </Sample>
      <Sample name="Value over label">
        <View style={row}>
          <InfoView detailText="₹12,34,567" headerText="Current" viewStyle={infoLeftViewStyle} />
          <InfoView detailText="▲ 12.4 %" headerText="XIRR" viewStyle={infoCenterViewStyle} />
          <InfoView
            detailText="₹1,23,45,67,890.55"
            headerText="Shrinks to fit"
            numberOfLines={1}
            viewStyle={infoRightViewStyle}
          />
        </View>
      </Sample>
      <Sample name="Figures in lines, and more of them">
        <FigureLine label="Goal target Amount" value="₹1,50,00,000" mark={colors.appPrimaryColor} />
        <FigureLine label="Achieved" />
        <Expander text="View Mapped Investments" isOpen={isOpen} onPress={() => setIsOpen(!isOpen)} />
      </Sample>
      <Sample name="Figures side by side">
        <Figures
          of={[
            { label: 'Invested', value: '₹1,23,45,67,890.55' },
            { label: 'Transaction Type', value: 'Switch Out (To Nominee)' },
            { label: 'Gain/Loss', value: '₹-12,345', tone: 'loss' },
          ]}
        />
      </Sample>
      <Sample name="People by their first letter">
        <View style={row}>
          {['Vikram', 'Sunita', 'Aditya', ''].map((name) => (
            <InitialBadge key={name} name={name} id={name} />
          ))}
        </View>
      </Sample>
      <Sample name="Whose papers, and where a document is asked for">
        <ClientDetailCard id="310401" name="Vikram Nadkarni" pan="AFXPN4521K" />
        {[false, true].map((isSelected) => (
          <DocumentPickerView
            key={String(isSelected)}
            title="Select CAS PDF"
            selectedTitle="File Selected"
            isSelected={isSelected}
            onPress={() => {}}
          />
        ))}
      </Sample>
      <Sample name="Profile">
        <HeaderDetailView header="Name" detail="Meenakshi Subramaniam Venkataraghavan" />
        <HeaderDetailView header="Bank account" detail="XXXXXX4321" />
      </Sample>
      <Sample name="Dots">
        <PageControlView array={[1, 2, 3, 4]} selectedIndex={1} />
      </Sample>
    </Shelf>
  );
}
