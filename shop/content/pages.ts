/*
 * Builds the shop's information pages as small HTML fragments and finds the right one for a path.
 * Helpers for lists, links, buttons and folding answers write the repeated markup; three records
 * of pages, grouped by subject and keyed by slug, are filled with it and merged into one table
 * that findPage searches. The texts are put together once, while the module loads, so coupons,
 * countries, care details and the first gift are read at that moment and later changes to them do
 * not show. A page holds only a title and a body: pageContent wraps these in a main element, and
 * pageStyle supplies the matching CSS for whoever builds the document around it.
 */
import faces from '@/assets/fonts.json';
import { gifts } from '../catalogue';
import { coupons } from '../coupons';
import { sameDayCutOff } from '../delivery';
import { careDetails } from './care';
import { countries } from './countries';

/** A page of the mobile site; the app shows it too. */
export interface Page {
  /**
   * Becomes the h1 in pageContent, which is why the headings inside a body start at h2.
   */
  title: string;
  /**
   * Ready HTML that is inserted as it is: nothing escapes it later, so a literal ampersand or
   * angle bracket has to be written as an entity here.
   */
  body: string;
}

/** Questions and answers that fold open. */
const answers = (rows: [question: string, answer: string][]): string =>
  rows
    .map(([question, answer]) => `<details><summary>${question}</summary><p>${answer}</p></details>`)
    .join('');

/**
 * Rows may hold markup, such as a link or a bold coupon code. The empty join matters: an array put
 * straight into a template string would show commas between the items. Taking the rows as rest
 * arguments lets a page mix fixed rows with a spread list; without rows an empty list remains.
 */
const bullets = (...rows: string[]): string => `<ul>${rows.map((row) => `<li>${row}</li>`).join('')}</ul>`;

/**
 * Stays inline, so it fits into the middle of a sentence, whereas button brings its own paragraph
 * and must stand outside one. The href may be a path of the shop, a full address, or one that
 * begins with tel: or mailto:.
 */
const link = (href: string, text: string): string => `<a href="${href}">${text}</a>`;

/** A link drawn as a button. */
const button = (href: string, text: string): string => `<p><a class="button" href="${href}">${text}</a></p>`;

/**
 * Takes whichever gift stands first in the catalogue, so a new order of the gifts changes the
 * example on the links page. It is called just once, while the help pages are being built, and the
 * catalogue must be filled by then.
 */
const firstGift = (): string => `/gift/${gifts[0]?.slug}`;

/**
 * Has to stand above the page records: their template strings are evaluated as soon as the module
 * runs, and a const that is used before its line throws.
 */
const support = careDetails.support_email;
/**
 * Serves both as the visible text and, behind tel:, as the target of the call links, so one value
 * has to suit both uses.
 */
const phone = careDetails.support_contact_one;

/**
 * Each key is the slug that findPage compares with whole words of a path, so renaming a key breaks
 * the links that use it. A key also catches longer paths that end in unknown words:
 * "singapore/gifts" leads to the singapore page, because "gifts" is no key in any of the three
 * records.
 */
const company: Record<string, Page> = {
  'about-us': {
    title: 'About Velora',
    body: `<p>Velora began with one florist, one bicycle and a promise: what you feel arrives the same day. Today
      bakers, florists and makers in more than thirty cities prepare every gift when it is ordered, not before.</p>
      <h2>What we care about</h2>${bullets(
        'Flowers cut in the morning and brought the same day',
        'Cakes baked to order, with egg or without',
        'Personal gifts made by small workshops that we know by name',
        'A receiver who smiles, or we put it right',
      )}${button('/all-gifts', 'See all gifts')}`,
  },
  'become-a-partner': {
    title: 'Become A Partner',
    body: `<p>Do you bake, bind flowers or make things by hand? We bring orders from your neighbourhood to your door and
      pay every week.</p><h2>What you need</h2>${bullets(
        'A workshop or kitchen with a food or trade licence',
        'Two people on busy days, and a love of detail',
        'A phone for our partner app',
      )}<p>Write to ${link(`mailto:${careDetails.support_email_sale}`, careDetails.support_email_sale)} and tell us
      what you make.</p>`,
  },
  'franchise-programme': {
    title: 'Start A Velora Franchise',
    body: `<p>Open a Velora shop in your city: we bring the name, the range and the riders, you bring the place and the
      people.</p><h2>In four steps</h2><ol><li>Tell us about your city</li><li>Choose a place of 20 square metres or
      more</li><li>Train with us for two weeks</li><li>Open your doors</li></ol>
      <p>Call ${link(`tel:${phone}`, phone)} on weekdays.</p>`,
  },
  'weddings-n-events': {
    title: 'Birthday And Wedding Decor',
    body: `<p>Balloons for a first birthday, marigolds for a mehendi, white roses for the big day: our decorators bring
      everything, put it up and take it away again.</p>${bullets(
        'Balloon arches from ₹2,499',
        'Flower decoration for homes and halls from ₹7,999',
        'Stage, lights and cake table on request',
      )}${button(`tel:${phone}`, 'Talk to a decorator')}`,
  },
  corporate: {
    title: 'Corporate Gifts',
    body: `<p>From ten welcome boxes to ten thousand Diwali hampers: one person looks after your order from the first
      sample to the last door.</p>${button(`mailto:${careDetails.support_email_sale}`, 'Ask for an offer')}
      ${link('/hampers', 'See our hampers')}`,
  },
  'keepsake-plan': {
    title: 'The Keepsake Plan',
    body: `<p>One small gift a month for somebody far away. You choose the person, we choose the surprise: a plant in
      June, sweets for Diwali, something warm in January.</p><p>₹499 a month, to be ended at any time.</p>
      ${button('/plants', 'Begin with a plant')}`,
  },
  blog: {
    title: 'The Gifting Journal',
    body: `<h2>How to keep roses fresh for a week</h2><p>Cut the stems at a slant under water, take off the leaves below
      the edge of the vase, and change the water every second day.</p><h2>What to write on a card</h2><p>Begin with a
      moment that only the two of you know. The rest writes itself.</p>${link('/flowers', 'Roses of today')}`,
  },
  singapore: {
    title: 'Velora Singapore',
    body: '<p>Our shop in Singapore has its own web site, with flowers and cakes from the island. You are there.</p>',
  },
  testimonials: {
    title: 'What People Say',
    body: `<blockquote>The cake reached my mother before I had finished the call. She cried, I cried.<br>Ritu, Pune
      </blockquote><blockquote>Flowers as on the picture, which is rare.<br>Sameer, Hyderabad</blockquote>`,
  },
};

/**
 * Several of these pages follow data from elsewhere. The FAQ cuts the same-day limit to its first
 * five characters, so a time written as "18:30:00" would read "18:30". The list of countries links
 * to a category only where the shop is open; a country that opens soon is plain text. The welcome
 * page shows just the coupons marked as listed, so an unlisted code does not appear there. On the
 * contact page the opening hours continue the sentence "We are there", and their wording has to
 * fit behind it.
 */
const help: Record<string, Page> = {
  faq: {
    title: 'Questions And Answers',
    body: `<h2>Delivery</h2>${answers([
      [
        'How late can I order for today?',
        `Until ${sameDayCutOff.slice(0, 5)} Indian time, in every city where our riders work.`,
      ],
      [
        'Can I choose the time?',
        'Yes: a slot of some hours is free, a fixed hour or midnight costs a little more.',
      ],
      [
        'What if nobody is at home?',
        'The rider calls the receiver and leaves the gift with a neighbour if that is fine.',
      ],
    ])}<h2>Orders</h2>${answers([
      [
        'Can I change the address?',
        'As long as the gift is not on its way: open the order and choose “Edit”.',
      ],
      [
        'How do I cancel?',
        `Write to ${link(`mailto:${support}`, support)}; the money is back within five working days.`,
      ],
      ['Is my name on the gift?', 'Only if you write it on the card. We never show the price.'],
    ])}<h2>Still stuck?</h2><p>Call ${link(`tel:${phone}`, phone)} or look at ${link('/info/contact-us', 'all ways to reach us')}.</p>`,
  },
  'contact-us': {
    title: 'Contact Us',
    body: `<p>We are there ${careDetails.operation_time}.</p>${button(`tel:${phone}`, 'Call us')}
      ${button(`mailto:${support}`, 'Write to us')}<h2>Our office</h2><p>${careDetails.del_office_address}</p>`,
  },
  countries: {
    title: 'Where We Deliver',
    body: `<p>Florists and bakers in these countries make your gift close to the receiver.</p>${bullets(
      ...countries.map(({ name, category, isOpeningSoon }) =>
        isOpeningSoon ? `${name} (opening soon)` : link(`/${category}`, name),
      ),
    )}`,
  },
  welcome: {
    title: 'Something Off Your Gift',
    body: `<p>Write one of these codes into the coupon field before you pay:</p>${bullets(
      ...coupons.filter(({ isListed }) => isListed).map(({ code, details }) => `<b>${code}</b>: ${details}`),
    )}${button('/all-gifts', 'Choose a gift')}`,
  },
  'photo-tips': {
    title: 'A Photo That Prints Well',
    body: `<div data-permission-camera><p>Stand by a window, hold the camera at eye height and fill the frame with the
      face. We ask for your camera so that you can try it right away.</p></div>
      ${button('/personalised-gifts', 'Gifts with a photo')}`,
  },
  links: {
    title: 'All Kinds Of Links',
    body: bullets(
      link('/cakes', 'A category'),
      link('/uk/flowers', 'A category abroad'),
      link(firstGift(), 'A gift'),
      link('/info/faq', 'An information page'),
      link('/site/appinfo/photo-tips', 'A page that asks for the camera'),
      link('/account/my-order', 'My orders'),
      link('/account/myaddressbook', 'My addresses'),
      link('/account/reminder', 'My reminders'),
      link(`tel:${phone}`, 'A phone number'),
      link(`mailto:${support}`, 'An e-mail address'),
      link('https://www.example.org/', 'Another web site'),
      link('/', 'The front page'),
    ),
  },
};

/**
 * Mostly fixed wording; only the privacy policy takes in a value, the support address. Slugs are
 * compared as whole words, so "wallet-faq" and "faq" in the help pages do not get in each other's
 * way. What is said here about Store Cash, one unit being one rupee and its return after a
 * cancelled order, is repeated in storeCreditTerms in payment.ts, and the two should change
 * together.
 */
const legal: Record<string, Page> = {
  'terms-and-conditions': {
    title: 'Terms And Conditions',
    body: `<ol><li><b>Your order.</b> A contract begins when we confirm the order by e-mail.</li>
      <li><b>Pictures.</b> Flowers and cakes are made by hand; shades and decoration may differ a little.</li>
      <li><b>Delivery.</b> We deliver on the chosen day. Courier gifts may arrive a day earlier or later.</li>
      <li><b>Cancelling.</b> Free until the gift is being prepared. Personal gifts cannot be returned.</li>
      <li><b>Substitutes.</b> If a flower is not to be had, we take one of the same value or more.</li></ol>`,
  },
  'privacy-policy': {
    title: 'Privacy Policy',
    body: `<p>We keep what we need to bring a gift: names, addresses, phone numbers and your message. Nobody else gets
      them but the people who prepare and carry it.</p><h2>Your choice</h2>${bullets(
        'See and change your details in your account',
        'Delete the account there; we then delete everything but the bills',
        `Ask us anything at ${link(`mailto:${support}`, support)}`,
      )}`,
  },
  'wallet-static-info': {
    title: 'Store Cash',
    body: `<p>Store Cash is money that you have with us: from refunds, rewards and presents. One unit is one rupee, and
      it pays for any gift.</p>`,
  },
  'wallet-faq': {
    title: 'Questions About Store Cash',
    body: answers([
      ['How do I get it?', 'With refunds that you choose to keep here, and with rewards after some orders.'],
      ['Does it expire?', 'Rewards do after 90 days, refunds never.'],
      ['Can I take it out?', 'Refunds yes: write to us and we send them to your bank.'],
    ]),
  },
  'wallet-terms-conditions': {
    title: 'Store Cash: Terms',
    body: bullets(
      'How much of it an order may use is shown before you pay',
      'It cannot be given to somebody else',
      'It goes back to your account when the order is cancelled',
    ),
  },
};

/**
 * No slug occurs in two of the records. If one did, the later spread would silently win, legal
 * over help over company, and the type checker would not object, since all three are typed with
 * plain string keys.
 */
const pages: Record<string, Page> = { ...company, ...help, ...legal };

/** The page that a path names by its last known word: "/appinfo/faq" as well as "/blog/roses-in-june". */
export const findPage = (path: string): Page | undefined => {
  // Searching from the end lets the most specific known word win: "/blog/roses-in-june" gives "",
  // "blog" and "roses-in-june", the last is unknown, and "blog" is taken, while "/blog/faq" would
  // give the FAQ. Empty words from a leading or trailing slash match nothing. Object.hasOwn keeps
  // inherited names such as "constructor" from passing as pages. The comparison is exact, so
  // capitals or a query string left on the word prevent a match.
  const slug = path.split('/').findLast((word) => Object.hasOwn(pages, word));
  // A path without a known word, such as "/uk/flowers", gives undefined, and the caller has to
  // handle that.
  return slug === undefined ? undefined : pages[slug];
};

/**
 * The rules rely on the markup made elsewhere: main comes from pageContent, details and summary
 * from answers, .button from button, and .tiles and .tile from the microsite page. The browser's
 * own marker on summary is hidden in two ways, and "+" or "–" is drawn in its place. Both font
 * faces share one family name and differ by weight, so 600 picks the second. Their sources stand
 * in url() without quotes and so must not contain spaces, quotes or brackets.
 */
export const pageStyle = `<style>
  @font-face { font-family: Inter; src: url(${faces['Inter-Regular'].most}); }
  @font-face { font-family: Inter; font-weight: 600; src: url(${faces['Inter-SemiBold'].most}); }
  body { margin: 0; padding: 24px 16px 48px; color: #333; background: #fff; font: 15px/1.6 Inter, system-ui, sans-serif; }
  main { max-width: 620px; margin: 0 auto; }
  h1, h2 { color: #4c4d27; font-weight: 600; line-height: 1.3; }
  h1 { margin: 0 0 16px; font-size: 22px; }
  h2 { margin: 32px 0 8px; font-size: 17px; }
  a { color: #737530; font-weight: 600; text-decoration: none; }
  ul, ol { margin: 16px 0; padding-left: 20px; }
  li { margin: 10px 0; padding-left: 4px; }
  li::marker { color: #9da163; }
  b, summary { color: #191a0b; font-weight: 600; }
  details { border-bottom: 1px solid #eee; }
  details p { margin: 0 32px 16px 0; }
  summary { display: flex; justify-content: space-between; gap: 16px; padding: 14px 0; cursor: pointer; list-style: none; }
  summary::-webkit-details-marker { display: none; }
  summary::after { content: "+"; color: #737530; font-size: 20px; line-height: 24px; }
  details[open] summary::after { content: "–"; }
  blockquote { margin: 16px 0; padding: 16px; border-radius: 12px; background: #f7f9f2; }
  input { box-sizing: border-box; width: 100%; padding: 12px; border: 1px solid #c0c398; border-radius: 8px;
    font: inherit; }
  .tiles { display: grid; grid-template-columns: 1fr 1fr; gap: 16px 12px; margin: 20px 0; }
  .tile { color: #333; font-size: 14px; font-weight: 400; line-height: 1.4; }
  .tile img { display: block; width: 100%; margin-bottom: 8px; border-radius: 12px; }
  .button { display: inline-block; margin: 8px 8px 0 0; padding: 12px 20px; border: 0; border-radius: 8px;
    background: #737530; color: #fff; font: inherit; font-weight: 600; }
</style>`;

/**
 * Gives no head and no styles; micrositeReply shows the full use, with pageStyle in the head and
 * this in the body. Any title and body will do, not just a page from the table.
 */
export const pageContent = ({ title, body }: Page): string => `<main><h1>${title}</h1>${body}</main>`;
