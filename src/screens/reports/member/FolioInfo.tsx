import Info from 'lucide-react-native/icons/info';
import Bank from 'lucide-react-native/icons/landmark';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomButton, CustomImageButton } from '@/components/buttons';
import { Card } from '@/components/Card';
import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { onTap } from '@/platform/tap';
import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { textOn } from '@/theme/contrast';
import { corner, space } from '@/theme/layout';

import { FolioFace } from '../parts/FolioFace';

import { dayTone, keyOfFolio, type FolioRecord } from './folios';
import { TurningCard } from './TurningCard';

interface Props {
  folio: FolioRecord;
  isTurned: boolean;
  turn: (key: string) => void;
  buyAction: (folio: FolioRecord) => void;
  transactionDetailsAction: (folio: FolioRecord) => void;
  fundAnalysisAction: (folio: FolioRecord) => void;
}

function Back({ folio, turn }: { folio: FolioRecord; turn: () => void }) {
  const styles = useFolioStyles();
  const lines = [
    ['Current Nav.', folio.folioCurNav],
    ['Mode of Trans.', folio.trMode],
    ['Joint Holder 1', folio.jointHolder1 || 'N/A'],
    ['Joint Holder 2', folio.jointHolder2 || 'N/A'],
  ];
  return (
    <Touchable style={styles.back} opacity={0.9} onPress={turn}>
      {lines.map(([label, value]) => (
        <View key={label} style={styles.line}>
          <Text look="label" style={styles.onBack}>
            {label}
          </Text>
          <Text look="figure" style={[styles.onBack, styles.value]} numberOfLines={1}>
            {value}
          </Text>
        </View>
      ))}
      <Text look="name" style={styles.onBack}>
        Bank Information
      </Text>
      <View style={styles.bank}>
        <Picture source={Bank} style={styles.icon} tintColor={styles.onBack.color} />
        <View style={styles.account}>
          <Text look="label" style={styles.onBack} numberOfLines={1}>
            Name : {folio.bankName}
          </Text>
          <Text look="label" style={styles.onBack}>
            A/C No. {folio.bankAC}
          </Text>
        </View>
      </View>
    </Touchable>
  );
}

/** A folio's figures, and on its back who holds it and which bank it pays to. */
export const FolioInfo = memo(function FolioInfo({ folio, isTurned, turn, ...actions }: Props) {
  const styles = useFolioStyles();
  const turnOver = () => turn(keyOfFolio(folio));
  const named = (text: string) => `${text}, ${folio.fundDesc}`;
  const third = { label: folio.todaysGainText, value: folio.todayGainLoss, tone: dayTone(folio) };
  return (
    <TurningCard
      isTurned={isTurned}
      front={
        <Card {...onTap(turnOver)}>
          <FolioFace
            folio={folio}
            third={third}
            action={
              <CustomButton
                text="Invest More"
                label={named('Invest More')}
                buttonStyle={styles.buy}
                onPress={() => actions.buyAction(folio)}
              />
            }
            more={
              <CustomImageButton
                image={Info}
                label={named('Holders and bank')}
                imageStyle={styles.info}
                onPress={turnOver}
              />
            }
          />
          <View style={styles.buttons}>
            <CustomButton
              look="quiet"
              text="Transaction Details"
              label={named('Transaction Details')}
              buttonStyle={styles.button}
              onPress={() => actions.transactionDetailsAction(folio)}
            />
            <CustomButton
              look="quiet"
              text="Fund Analysis"
              label={named('Fund Analysis')}
              buttonStyle={styles.button}
              onPress={() => actions.fundAnalysisAction(folio)}
            />
          </View>
        </Card>
      }
      back={() => <Back folio={folio} turn={turnOver} />}
    />
  );
});

const useFolioStyles = brandStyles(() =>
  StyleSheet.create({
    buy: { paddingHorizontal: space.m },
    info: { width: 16, height: 16, tintColor: colors.greyText },
    buttons: { flexDirection: 'row', gap: space.s },
    button: { flex: 1, paddingHorizontal: space.xs },
    back: {
      flex: 1,
      justifyContent: 'space-between',
      padding: space.l,
      borderRadius: corner.card,
      backgroundColor: colors.appSecondryColor,
    },
    onBack: { color: textOn(colors.appSecondryColor) },
    line: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: space.m },
    value: { flexShrink: 1 },
    bank: { flexDirection: 'row', alignItems: 'center', gap: space.m },
    icon: { width: 24, height: 24 },
    account: { flex: 1, gap: 2 },
  }),
);
