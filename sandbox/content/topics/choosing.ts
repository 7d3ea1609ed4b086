/*
 * Supplies the money-choices topic as one constant object that does no work of its own; index.ts
 * imports it and places it third in its topics array, after earning and saving. Its three trivias
 * go from telling needs from wants, through naming the tricks of ads, to waiting and comparing
 * before buying. Each one runs from a teaser and summary through two lessons to questions that
 * apply those lessons to new cases, and ends with tips addressed to the parent rather than the
 * child. The import is type-only, so it is erased when compiled and adds no runtime dependency on
 * lessons.
 */
import type {Topic} from '../lessons'

/**
 * Each question has three answers, and exactly one starts with "✓ ". That mark is the only record
 * of the right answer, so it must move with its text when answers are reordered. Prices recur
 * across fields and must change together: the $130 shoes minus the $50 pair give the marked $80,
 * which "because" repeats, while the wrong answers $50 and $130 are the two prices themselves.
 * Likewise, five $12 mice make $60 against one for $30. Apostrophes are typographic (’) because a
 * straight one would end these single-quoted strings.
 */
export const choosing: Topic = {
  id: 'choosing',
  name: 'Needs and wants',
  trivias: [
    {
      id: 'need-or-want',
      title: 'Need or want',
      description: 'A question that saves a lot of money',
      teaser: 'Are new sneakers a need or a want? **Careful**, it’s a trick question.',
      summary: 'Needs come first, wants make life fun. Many things are a bit of both.',
      lessons: [
        {
          title: 'First things first',
          picture: 'needsAndWants',
          text: `
            You **need** some things to live and be well: food, a warm coat, a home. You **want** other things because
            they make life more fun.

            Wants aren’t bad! They just come second. If the money is gone before the needs are paid, the fun is over
            pretty soon.`,
        },
        {
          title: 'The want that hides in a need',
          picture: 'compare',
          text: `
            You need winter boots. Do you need **these** boots, with the flashing lights, for $140? The pair for $60
            keeps your feet just as dry.

            So $60 is the need, and the other $80 is a want in disguise.`,
        },
      ],
      questions: [
        {
          asks: 'It’s January in Winnipeg. Which one is a need?',
          answers: ['✓ Warm mitts', 'Hot chocolate with marshmallows', 'Skates like your sister’s'],
          because:
            'At −30 °C, bare fingers can get frostbite. Hot chocolate is wonderful, but you’ll survive without it.',
        },
        {
          asks: 'You need running shoes. The plain pair costs $50, the famous pair $130. How much of the $130 is a want?',
          answers: ['$50', '✓ $80', '$130'],
          because:
            'With $50, the need is met. The other $80 pay for the name. You may still choose them, but now you know.',
        },
        {
          asks: 'Is a phone a need or a want?',
          answers: ['A need, everybody has one', 'Always a want', '✓ It depends what it’s for'],
          because:
            'Calling home after practice comes close to a need. The newest camera is a want. Ask what problem it solves.',
        },
        {
          asks: 'Your cousin says: “If I want something badly enough, it becomes a need.” Is she right?',
          answers: [
            '✓ No, wishing harder doesn’t change it',
            'Yes, after about a week',
            'Yes, if all her friends have it, too',
          ],
          because:
            'Ask what happens if you don’t get it. If the answer is “I’ll be sad for a day”, it’s a want.',
        },
      ],
      tips: [
        {
          title: 'Cart detectives',
          picture: 'groceries',
          text: 'While you wait in line, let your child sort your shopping cart: need, want, or a bit of both. Your own wants count, too!',
        },
        {
          title: 'One want a week',
          picture: 'talk',
          text: 'Give your child a small amount for one want on your shopping trip, and don’t comment on the choice. Choosing badly once is part of learning to choose.',
        },
      ],
    },
    {
      id: 'who-is-talking',
      title: 'The tricks of ads',
      description: 'Who’s talking you into this?',
      teaser: '“Only today! Everybody has it!” Can you **see through** these tricks?',
      summary: 'Ads are made to make you want things. Once you can name the trick, you decide again.',
      lessons: [
        {
          title: 'Four old tricks',
          picture: 'advert',
          text: `
            - **Hurry!** “Only today!”
            - **Everybody has it!** And you don’t?
            - **$9.99** looks much smaller than $10.
            - **One free!** … if you buy two.

            Say the name of the trick out loud, and it loses half of its power.`,
        },
        {
          title: 'Is that a friend or an ad?',
          picture: 'stranger',
          text: `
            Your favourite streamer loves a new drink. Maybe. Or maybe a company pays for every word.

            In Canada, people who get something for praising a product have to say so. Look for “ad”, “sponsored” or
            “#ad”.`,
          source: '[Competition Bureau Canada](https://competition-bureau.canada.ca)',
        },
      ],
      questions: [
        {
          asks: 'Why does a store write $19.99 and not $20?',
          answers: ['✓ It feels much cheaper', 'The law says so', 'So that you get a penny back'],
          because: 'You read the 1 first and think “ten-something”. One cent less feels like dollars.',
        },
        {
          asks: '“Only 2 left! This offer ends in 10 minutes!” What’s the best thing to do?',
          answers: ['Buy now, think later', '✓ Let the 10 minutes pass', 'Buy both'],
          because:
            'The clock is there to stop you from thinking. If you still want it tomorrow, you’ll find another offer.',
        },
        {
          asks: 'A gamer says: “This chair changed my life! #ad”. What does “#ad” tell you?',
          answers: [
            'The chair is brand new',
            'Many other gamers think so, too',
            '✓ The gamer gets something for saying it',
          ],
          because:
            'Paid praise isn’t always a lie, but it isn’t a friend’s advice, either. Ask somebody who got nothing for it.',
        },
        {
          asks: 'You don’t need a hoodie, but this one costs $40 instead of $80. How much do you save by buying it?',
          answers: ['$80', '$40', '✓ Nothing'],
          because: 'You’ve spent $40! A sale only saves money on things that you would have bought anyway.',
        },
      ],
      tips: [
        {
          title: 'The trick hunt',
          picture: 'game',
          text: 'Watch a few ads together. Whoever names a trick first gets a point. Your child will soon beat you.',
        },
        {
          title: 'Your own flop',
          picture: 'mistake',
          text: 'Tell your child about something you bought because of an ad and hardly ever used. It’s a great story, and it shows that nobody is safe from tricks.',
        },
      ],
    },
    {
      id: 'sleep-on-it',
      title: 'Sleep on it',
      description: 'How to choose and not be sorry',
      teaser: 'A pillow is the best shopping helper there is. **Here’s why.**',
      summary: 'Wait a night, compare, and ask what you’re giving up. Then enjoy what you choose!',
      lessons: [
        {
          title: 'The one-night rule',
          picture: 'sleepOnIt',
          text: `
            Brains love **new** things. An hour later, they love something else.

            So wait one night before you buy something you want, and a week if it’s expensive. Still want it? Then it’s a
            real wish. Forgotten it? You’ve just kept your money.`,
        },
        {
          title: 'Every yes is also a no',
          picture: 'compare',
          text: `
            If you spend $20 on a poster, you can’t spend the same $20 on the climbing gym. What you give up has a name:
            **opportunity cost**.

            Don’t only ask “Do I like it?” Ask “Do I like it more than what else I could do with the money?”`,
        },
      ],
      questions: [
        {
          asks: 'Maya waited a week to buy a slime kit. Then she forgot about it. What happened?',
          answers: [
            'She missed her chance',
            '✓ She found out that it wasn’t a real wish',
            'She should have bought it right away',
          ],
          because: 'Waiting sorts your wishes for free. The real ones are still there next week.',
        },
        {
          asks: 'You have $20. You can see a movie today or go climbing on Sunday. You choose the movie. What’s its opportunity cost?',
          answers: ['The popcorn', 'Nothing, you had the money', '✓ The climbing on Sunday'],
          because:
            'It’s whatever you can’t do any more because of your choice. A hidden price, next to the $20.',
        },
        {
          asks: 'A $12 computer mouse lasts one year, a $30 mouse lasts five. Which costs less over five years?',
          answers: ['The $12 mouse', '✓ The $30 mouse', 'It’s the same'],
          because: 'You’d need five cheap ones: 5 × $12 = $60. Cheap can turn out expensive.',
        },
        {
          asks: 'You don’t like the game you bought after all. Does the store have to take it back?',
          answers: ['Yes, for 30 days', '✓ No, that’s up to the store', 'Yes, if it was expensive'],
          because:
            'In Canada, a store doesn’t have to take something back just because you changed your mind. Many do. Ask before you pay, and keep the receipt.',
        },
        {
          asks: 'You paid $15 for a movie. After 20 minutes, you know it’s awful. Should you stay because of the $15?',
          answers: ['Yes, or it’s wasted', 'Yes, and watch it twice', '✓ No, it’s gone either way'],
          because:
            'If you stay, you lose your evening as well. Ask what you’d like to do now, not what you’ve paid.',
        },
      ],
      tips: [
        {
          title: 'The wish list',
          picture: 'calendar',
          text: 'Write wishes on a list, each with its date. Look at them together after a month: which ones are still wishes?',
        },
        {
          title: 'Think out loud',
          picture: 'talk',
          text: 'When you choose between two things in a store, say your reasons: “This one is cheaper, but it won’t last.” Your child hears how choosing works.',
        },
      ],
    },
  ],
}
