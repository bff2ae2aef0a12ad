/** Words for a card that are ready to be sent, by the occasion's category. */
export const cardTexts: Record<string, string[]> = {
  birthday: [
    'Happy birthday! May this year bring you everything you secretly wished for.',
    'Another year of you: the world is better for it. Happy birthday!',
    'Eat the cake first and read this later. Happy birthday!',
    'I cannot be there to sing, so please imagine it, and imagine it in tune. Happy birthday!',
  ],
  anniversary: [
    'To many more years of finishing each other’s sentences. Happy anniversary!',
    'You two make forever look easy. Happy anniversary!',
    'Of all the things that we have done together, this is my favourite: all of it. Happy anniversary, my love.',
  ],
  love: [
    'If I could give you one thing, it would be to see yourself through my eyes.',
    'Still you. Always you.',
    'Nothing special happened today. I only thought of you, as I do on all the others.',
  ],
  'thank-you': [
    'You did not have to, and you did. Thank you.',
    'A small thank-you for something that was not small at all.',
    'I have looked for bigger words, but these are the truest: thank you.',
  ],
  congratulations: [
    'You did it! We never doubted it for a second.',
    'Here is to you and to what comes next. Congratulations!',
    'All those early mornings were worth it. We are so proud of you.',
  ],
  housewarming: [
    'May this house be full of laughter and good food. Welcome home!',
    'New walls, old friends: save us a place on the sofa. Happy housewarming!',
  ],
  'new-year': [
    'May the new year be kind to you. Happy new year!',
    'Twelve new months, and I hope to spend a good part of them with you. Happy new year!',
  ],
};
