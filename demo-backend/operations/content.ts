/*
 * Serves the terms and other texts in the caller's language, and records what he answers to the
 * terms. An account's dueTerms links the two: getTerms asks for consent to the versions in it, and
 * createTermConsent takes out those that were answered.
 */
import { Failure } from '../world/Failure';
import { inLanguage } from '../world/inLanguage';
import type { Handlers } from './Handlers';

export const content: Handlers<'content'> = {
  getTerms: ({ world, account, language }) =>
    world.data.terms.map(({ version, title, consentRequest, isRequired, summary, document }) => ({
      version_id: version,
      title: inLanguage(title, language),
      urls: Object.fromEntries(
        Object.keys(document).map((tag) => [tag, `${world.url}/documents/terms/${version}/${tag}`]),
      ),
      version_summary: summary && inLanguage(summary, language),
      consent_request: inLanguage(consentRequest, language),
      consent_required: account.dueTerms.includes(version),
      is_required: isRequired,
    })),

  createTermConsent: ({ world, account }, { terms }) => {
    // Only an explicit false is a refusal. A required version left out of the answer passes here
    // and stays due.
    const refused = world.data.terms.find(
      ({ version, isRequired }) => isRequired && terms[version] === false,
    );
    if (refused) throw new Failure(422, { message: 'These terms are needed to go on.' });

    // A no to optional terms counts as an answer too, so they aren't asked for again.
    account.dueTerms = account.dueTerms.filter((version) => !(version in terms));
    // One version of the terms can stand for the newsletter. Its answer, yes or no, is copied to
    // the profile; without an answer the earlier choice stays.
    const news =
      terms[String(world.data.settings.global.features?.userSettings?.newsAndPromoVersionId)];
    if (news !== undefined) account.profile.receiveNewsAndPromotions = news;
  },

  getContent: ({ world, language }) => inLanguage(world.data.content, language),
};
