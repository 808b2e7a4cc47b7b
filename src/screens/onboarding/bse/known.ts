import { quietAnswer } from '@/shared/onboarding/registration';
import { savedBSEStep } from '@/shared/onboarding/steps';
import type { RouteParams } from '@/session/routes';
import { fieldsOf, textOf, type Fields } from '@/utils/fields';

import { stepKeys, type Papers } from './papers';

/** The exchange's record as one text, however the platform writes its numbers and what is empty. */
const inWords = (record: Fields) =>
  JSON.stringify(
    Object.entries(record)
      .map(([name, value]) => [name, textOf(value)])
      .filter(([, value]) => value)
      .sort(),
  );

/** The record of the first pages is on its way to the platform, which may hold it from now on. */
export const sending =
  (record: Fields, pages: number) =>
  ({ known }: Papers) => ({ known: { records: `${known.records}\n${inWords(record)}`, pages } });

/** The platform holds this record and no earlier one. */
export const arrived =
  (record: Fields) =>
  ({ known }: Papers) => ({
    known: { ...known, records: known.records.endsWith(inWords(record)) ? inWords(record) : known.records },
  });

/** Milliseconds that the first page waits for the platform's record. */
const patience = 10_000;

/**
 * What the wizard opens with in place of what was typed on this phone. That counts only while the platform holds what
 * this phone last knew of it: otherwise somebody has gone on elsewhere, and the platform's record does.
 */
export const latestPages =
  ({ switchToStep = 0, onboardingData, isRestart }: NonNullable<RouteParams['BSERegistration']>) =>
  async ({ known }: Papers) => {
    // Whoever comes to the first page may have gone on elsewhere as well.
    const saved = onboardingData
      ? { switchToStep, onboardingData }
      : known.records && (await quietAnswer({ ...savedBSEStep(), timeout: patience }));
    if (!saved) return undefined;
    const records = inWords(fieldsOf(saved.onboardingData.bseMainData));
    if (isRestart) return { known: { records } };
    if (known.records.split('\n').includes(records)) return undefined;
    const pages = Object.entries(stepKeys).map(([page, key]) => [page, saved.onboardingData[key]]);
    return { ...Object.fromEntries(pages), known: { records, pages: saved.switchToStep } };
  };
