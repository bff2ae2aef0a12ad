/** Occasions of message cards and reminders: the key that is sent, the name that is shown, and words for the card. */
export const occasions = [
  {
    value: 'BIRTHDAY',
    label: 'Birthday',
    messages: [
      'Happy birthday! May this year bring you everything you secretly wished for.',
      'Another year of you: the world is better for it. Happy birthday!',
    ],
  },
  {
    value: 'ANNIVERSARY',
    label: 'Anniversary',
    messages: [
      'To many more years of finishing each other’s sentences. Happy anniversary!',
      'You two make forever look easy. Happy anniversary!',
    ],
  },
  {
    value: 'LOVE',
    label: 'Love And Romance',
    messages: [
      'If I could give you one thing, it would be to see yourself through my eyes.',
      'Still you. Always you.',
    ],
  },
  {
    value: 'THANK_YOU',
    label: 'Thank You',
    messages: [
      'You did not have to, and you did. Thank you.',
      'A small thank-you for something that was not small at all.',
    ],
  },
  {
    value: 'CONGRATULATIONS',
    label: 'Congratulations',
    messages: [
      'You did it! We never doubted it for a second.',
      'Here is to you and to what comes next. Congratulations!',
    ],
  },
  {
    value: 'HOUSEWARMING',
    label: 'Housewarming',
    messages: ['May this house be full of laughter and good food. Welcome home!'],
  },
  {
    value: 'NEW_YEAR',
    label: 'New Year',
    messages: ['May the new year be kind to you. Happy new year!'],
  },
  {
    value: 'RAKHI',
    label: 'Raksha Bandhan',
    messages: ['Miles apart, but the thread holds. Happy Rakhi, dear brother!'],
  },
  {
    value: 'GET_WELL',
    label: 'Get Well Soon',
    messages: ['Rest, drink your tea and get well soon. We miss you!'],
  },
];

export const relations = [
  'Mother',
  'Father',
  'Wife',
  'Husband',
  'Sister',
  'Brother',
  'Daughter',
  'Son',
  'Friend',
  'Colleague',
].map((label) => ({ value: label.toUpperCase(), label }));
