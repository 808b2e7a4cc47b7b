import ChartPie from 'lucide-react-native/icons/chart-pie';
import FolderInput from 'lucide-react-native/icons/folder-input';
import { useEffect, useState } from 'react';
import { Animated, View } from 'react-native';

import nextArrow from '@/assets/images/bseInvest/nextArrow.svg';
import close from '@/assets/images/common/close.svg';
import { CustomButton, CustomImageButton } from '@/components/buttons';
import { InitialBadge } from '@/components/InitialBadge';
import { hasNativeDriver, allowsMotion } from '@/components/motion';
import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { unreachable } from '@/components/unreachable';
import type { MemberMFSummary } from '@/shared/family/mfReport';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { strong, toneOf } from '@/theme/text';
import { cutRupees } from '@/utils/money';
import { capitalize } from '@/utils/text';

import { useMemberRowStyles } from './memberRowStyles';

const outside = layout.window.width;

/** Slides in from the right edge, and back. */
function useSlide(isOpen: boolean) {
  const [offset] = useState(() => new Animated.Value(isOpen ? 0 : outside));
  useEffect(() => {
    const toValue = isOpen ? 0 : outside;
    if (allowsMotion()) Animated.spring(offset, { toValue, bounciness: 0, useNativeDriver: hasNativeDriver }).start();
    else offset.setValue(toValue);
  }, [isOpen, offset]);
  return { transform: [{ translateX: offset }] };
}

interface Props {
  member: MemberMFSummary;
  isOpen: boolean;
  /** Another member's reports are being chosen. */
  isDimmed: boolean;
  setOpen: (isOpen: boolean) => void;
  openMFReport: (member: MemberMFSummary) => void;
  openHeldawayReport: (member: MemberMFSummary) => void;
}

/** What a member's funds are worth; a tap offers the member's reports in the row's place. */
export function MemberRow({ member, isOpen, isDimmed, setOpen, openMFReport, openHeldawayReport }: Props) {
  const styles = useMemberRowStyles();
  const slide = useSlide(isOpen);
  const name = capitalize(member.Name);
  return (
    <View style={styles.row}>
      <View {...unreachable(isOpen)}>
        <Touchable
          aria-expanded={isOpen}
          style={[styles.content, isDimmed && styles.dimmed]}
          onPress={() => setOpen(true)}
        >
          <View style={styles.line}>
            <InitialBadge name={name} id={member.ID} />
            <View style={styles.names}>
              <Text look="name">{name}</Text>
              {!!member.pan && <Text look="label">{member.pan}</Text>}
            </View>
            <Picture source={nextArrow} style={styles.next} tintColor={colors.greyText} />
          </View>
          <View style={styles.figures}>
            <Text look="figure" style={strong}>
              {cutRupees(member.Valuation) || '-'}
            </Text>
            <Text look="figure" tone={toneOf(member.GainLoss)} style={styles.gain}>
              {cutRupees(member.GainLoss) || '-'}
            </Text>
          </View>
        </Touchable>
      </View>
      <Animated.View style={[styles.options, slide]} {...unreachable(!isOpen)}>
        <View style={styles.line}>
          <Text look="name" style={styles.names} numberOfLines={1}>
            {name}
          </Text>
          <CustomImageButton
            image={close}
            label="Close"
            containerStyle={styles.close}
            imageStyle={styles.cross}
            onPress={() => setOpen(false)}
          />
        </View>
        <View style={styles.buttons}>
          <CustomButton
            text="MF Report"
            image={ChartPie}
            buttonStyle={[styles.button, styles.mfReport]}
            textStyle={styles.mfReportText}
            imageStyle={styles.mfReportPicture}
            onPress={() => openMFReport(member)}
          />
          <CustomButton
            text="Heldaway Report"
            image={FolderInput}
            buttonStyle={[styles.button, styles.heldaway]}
            textStyle={styles.heldawayText}
            imageStyle={styles.heldawayPicture}
            onPress={() => openHeldawayReport(member)}
          />
        </View>
      </Animated.View>
    </View>
  );
}
