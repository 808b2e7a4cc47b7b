/*
 * Serves the research section as HTML pages, with one GET route for each calculator and each
 * research tool. A calculator page carries its formula into the browser and works there on what is
 * typed, so the server does no sums for it. A tool page is a table worked out anew on each
 * request, through the entry of facts that the tool's serial value picks. Labels and table cells
 * are escaped before they are put into the markup.
 */
import type { FastifyInstance } from 'fastify';

import { calculators, formulas, researchTools, type Calculator } from './data/research';
import { schemes, type Scheme } from './data/schemes';
import { escapeHTML, htmlPage } from './html';
import { grouped } from './money/amounts';
import { priceOf } from './money/portfolio';

const field = (id: string, label: string, value: number) =>
  `<label for="${id}">${escapeHTML(label)}</label><input id="${id}" inputmode="decimal" value="${value}">`;

/**
 * The rate is typed in percent a year and the time in years; the script turns them into a monthly
 * fraction and a number of months, so 12 becomes 0.01 and 5 becomes 60. The formula is pasted in
 * as source and has to be written in terms of a, r and n. Commas are dropped before Number, so
 * 1,00,000 reads as 100000. A result that is not finite, or a time of no months, shows a dash.
 */
const calculatorPage = ({ title, amount, rate, years, result, formula }: Calculator) =>
  htmlPage(
    title,
    `<form>${field('a', ...amount)}${field('rate', ...rate)}${field('years', 'Years', years)}</form>
    <table><tr><td>${escapeHTML(result)}</td><td><b id="result"></b></td></tr></table>
    <script>${formulas}
      const read = (id) => Number(document.getElementById(id).value.replaceAll(',', ''));
      const work = () => {
        const [a, r, n] = [read('a'), read('rate') / 1200, read('years') * 12];
        const value = ${formula};
        document.getElementById('result').textContent = Number.isFinite(value) && n > 0 ? '₹' + Math.round(value).toLocaleString('en-IN') : '-';
      };
      document.forms[0].addEventListener('input', work);
      document.forms[0].addEventListener('submit', (event) => event.preventDefault());
      work();
    </script>`,
  );

/** What ₹1,000 on each of the last months has come to by now. */
const worthOfSIP = (scheme: Scheme, months: number) =>
  Array.from({ length: months }, (_, month) =>
    priceOf(scheme)
      .div(priceOf(scheme, month + 1))
      .times(1000),
  ).reduce((sum, amount) => sum.plus(amount));

/**
 * A price of 110 against 100 twelve months ago gives 1.1, then 0.1, then 10 percent.
 */
const yearOf = (scheme: Scheme) => priceOf(scheme).div(priceOf(scheme, 12)).minus(1).times(100);

/** What each tool tells of a scheme; with a number to sort by, the best come first. */
const facts: Record<string, (scheme: Scheme) => [text: string, rank?: number]> = {
  TopPer: (scheme) => [`${yearOf(scheme).toFixed(2)}% in a year`, Number(yearOf(scheme))],
  // The ₹36,000 is 36 instalments of ₹1,000, so the text and the number of months have to change
  // together.
  SIPPer: (scheme) => [`₹36,000 became ₹${grouped(worthOfSIP(scheme, 36))}`, Number(worthOfSIP(scheme, 36))],
  NAVFinder: ({ nav }) => [`₹${nav.toFixed(4)}`],
  Scheme: ({ fundHouse, category }) => [`${fundHouse}, ${category}`],
};

/**
 * The serial must be a key of facts, or the call for the first scheme throws. Facts without a rank
 * all count as 0, and as the sort is stable, those rows keep the order of the data.
 */
function schemesPage(title: string, serial: string) {
  const rows = Object.values<Scheme>(schemes)
    .map((scheme) => ({ name: scheme.name, fact: facts[serial](scheme) }))
    .sort(({ fact: [, first = 0] }, { fact: [, second = 0] }) => second - first)
    .map(({ name, fact: [text] }) => `<tr><td>${escapeHTML(name)}</td><td>${escapeHTML(text)}</td></tr>`);
  return htmlPage(title, `<table>${rows.join('')}</table>`);
}

/** The platform's calculators and research tools, which the app shows in a frame. */
export function addResearchPages(outside: FastifyInstance) {
  for (const calculator of calculators) {
    outside.get(`/research/${calculator.serialValue}`, async (_, reply) =>
      reply.type('text/html').send(calculatorPage(calculator)),
    );
  }
  for (const { title, serialValue } of researchTools) {
    outside.get(`/research/${serialValue}`, async (_, reply) =>
      reply.type('text/html').send(schemesPage(title, serialValue)),
    );
  }
}
