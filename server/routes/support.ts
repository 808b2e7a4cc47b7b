/*
 * Serves notifications, requests for help, the distributor's text, a search through frequent
 * questions and links to research tools. Notifications of all clients lie together in `state`, so
 * each route on them filters by the client's id; marking them as read sets the flag that the count
 * looks at. Their times are kept as hours before now, so the displayed time moves with the clock.
 */
import dayjs from 'dayjs';

import { frequentQuestions } from '../data/questions';
import { calculators, researchTools, type Tool } from '../data/research';
import { accepted, forClient, refused, takes, type Endpoints } from '../endpoint';
import { pictureURL } from '../pictures';
import { anyText, clientBy, form, json, nothing, oneOf, text, who, whole } from '../takes';

/** What helps investors beside their money: notifications, questions, the distributor's own words, research tools. */
export const support: Endpoints = {
  '/api/api/get-notification-count-of-client': takes(
    form(who),
    forClient('arnId', 'clientId', ({ id }, { state }) => ({
      status: 1,
      count: state.notifications.filter(({ client, isRead }) => client === id && !isRead).length,
    })),
  ),

  '/api/api/notification-list-by-client': takes(
    form(clientBy('agent_id', 'user_id')),
    forClient('agent_id', 'user_id', ({ id }, { state, platform }) =>
      accepted(
        state.notifications
          .filter(({ client }) => client === id)
          .map(({ title, message, image, hoursAgo }) => ({
            title,
            message,
            create_time: dayjs().subtract(hoursAgo, 'hour').format('DD MMM YYYY, hh:mm A'),
            imageurl: image ? pictureURL(platform, image) : '',
          })),
      ),
    ),
  ),

  '/api/api/set-notification-count-of-client': takes(
    form(who),
    forClient('arnId', 'clientId', ({ id }, { state }) => {
      // Only this client's entries change; the next count for the client is then 0 unless
      // something new has come.
      for (const notification of state.notifications) if (notification.client === id) notification.isRead = true;
      return { status: 1 };
    }),
  ),

  '/api/api/need-help': takes(
    form({
      ...clientBy('agent_id', 'user_id'),
      full_name: text,
      email_id: text,
      mobile_no: text,
      query_type: text,
      message: text,
    }),
    forClient('agent_id', 'user_id', (client, { fields, state, log }) => {
      // Exactly ten digits, so `+91` or blanks lead to a refusal. The check comes before the log,
      // so a refused question is not written there.
      if (!/^\d{10}$/.test(fields.text('mobile_no'))) {
        return { status: 0, message: 'Please enter a mobile number of 10 digits.' };
      }
      log(`${client.name} asks (${fields.text('query_type')}): ${fields.text('message')}`);
      // The `!` rests on a rule of the data: the distributor of a client that `forClient` found is
      // itself on the list. Otherwise the destructuring would throw.
      const { firm } = state.distributor(client.distributor)!;
      return { status: 1, message: `Thank you. ${firm} will get back to you within one working day.` };
    }),
  ),

  '/kestraN/advisor/about-us': takes(json({ arn_id: whole }), ({ fields, state }) => {
    const distributor = state.distributor(fields.number('arn_id'));
    return distributor ? accepted({ about_us: distributor.about }) : refused('We do not know this distributor.');
  }),

  '/kestraN/utility/faqs/get-all': takes(
    json({
      platform: oneOf('mobile'),
      user_type: oneOf('client'),
      module: anyText,
      search: anyText,
      size: whole,
      page: whole,
    }),
    ({ fields }) => {
      const [module, search] = [fields.text('module'), fields.text('search').trim().toLowerCase()];
      const [page, size] = [fields.number('page'), fields.number('size')];
      // An empty `module` stands for all modules, and an empty search matches each entry, since
      // any text includes the empty one.
      const found = frequentQuestions.filter(
        (entry) =>
          (!module || entry.module === module) && `${entry.question} ${entry.answer}`.toLowerCase().includes(search),
      );
      // Pages count from 1: page 2 with size 10 takes positions 10 to 19. Past the end the list is
      // empty while `totalRecords` still counts all matches.
      const faqs = found.slice((page - 1) * size, page * size).map(({ question, answer }) => ({ question, answer }));
      return accepted({ faqs, page, totalRecords: found.length });
    },
  ),

  'GET /api/api/get-calculator-mfresearch-url': takes(nothing, ({ platform, outside }) => {
    const linkTo = ({ title, serialValue, picture }: Tool) => ({
      title,
      serialValue,
      url: `${outside}/research/${serialValue}`,
      imageUrl: pictureURL(platform, picture),
    });
    return { calculatorsList: calculators.map(linkTo), mfResearchList: researchTools.map(linkTo) };
  }),
};
