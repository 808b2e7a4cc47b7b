import type { Question } from '@/api/questions';
import { AnswerChoice } from '@/components/AnswerChoice';
import { Text } from '@/components/Text';
import { useAnswer, type Asked } from '@/session/answers';

interface Options<Holding> {
  holding: Holding;
  /** All that the member holds. */
  holdings: Question<Holding[]> | undefined;
  isSame: (one: Holding, other: Holding) => boolean;
  /** Into which folios units can go, by their numbers. */
  folios: Asked<string[]>;
  nameOf: (folio: string) => string;
  chosen: string;
  choose: (folio: string) => void;
}

/**
 * The folio into which units move, and the field for it. An order names no other folio: where the scheme lies in several
 * of them, only the holding's own number tells which units are to leave.
 */
export function useMoveFolio<Holding extends { folioNo: string }>({
  holding,
  holdings,
  isSame,
  folios,
  nameOf,
  chosen,
  choose,
}: Options<Holding>) {
  const { folioNo } = holding;
  const held = useAnswer(holdings, { kept: 'session' });
  const isElsewhere = held.answer?.some((other) => other.folioNo !== folioNo && isSame(other, holding));
  const isFree = isElsewhere === false;
  const folio = isFree ? chosen : folioNo;
  const field = (
    <>
      <AnswerChoice
        title="Select Folio"
        placeholderText="Select Folio"
        asked={isFree ? folios : { ...held, answer: [folioNo] }}
        what="The member’s own folios"
        textOf={nameOf}
        chosen={folio}
        onChoose={choose}
      />
      {isElsewhere && (
        <Text look="note">
          This scheme is held in several folios. The money stays in this one, so that no units leave another.
        </Text>
      )}
    </>
  );
  return { folio, field };
}
