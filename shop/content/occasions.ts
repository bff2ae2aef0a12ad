/** Occasions of reminders: the key that is sent and the name that is shown. */
export const occasions = [
  { value: 'BIRTHDAY', label: 'Birthday' },
  { value: 'ANNIVERSARY', label: 'Anniversary' },
  { value: 'LOVE', label: 'Love And Romance' },
  { value: 'THANK_YOU', label: 'Thank You' },
  { value: 'CONGRATULATIONS', label: 'Congratulations' },
  { value: 'HOUSEWARMING', label: 'Housewarming' },
  { value: 'NEW_YEAR', label: 'New Year' },
  { value: 'RAKHI', label: 'Raksha Bandhan' },
  { value: 'GET_WELL', label: 'Get Well Soon' },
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
