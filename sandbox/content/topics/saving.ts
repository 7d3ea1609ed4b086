import type {Topic} from '../lessons'

export const saving: Topic = {
  id: 'saving',
  name: 'Saving',
  trivias: [
    {
      id: 'pay-yourself-first',
      title: 'Pay yourself first',
      description: 'The trick that makes saving easy',
      teaser: 'Some people always have money left. Find out **their trick**!',
      summary: 'Put some money aside the moment you get it. What’s left is yours to spend.',
      lessons: [
        {
          title: 'The leftover trap',
          picture: 'jars',
          text: `
            Many people spend first and save what’s left. Guess how much is usually left? **Nothing!**

            Savers turn it around. Money comes in, a part of it goes straight into savings, and only then do they
            spend.`,
        },
        {
          title: 'Three jars',
          picture: 'jars',
          text: `
            Give every dollar a job before it runs away:

            - **Spend:** this week’s fun
            - **Save:** something bigger, later
            - **Share:** somebody who needs it

            No split is perfect. You could start with 60 cents, 30 cents and 10 cents of each dollar.`,
        },
      ],
      questions: [
        {
          asks: 'Sam gets $10 every Saturday. When should he put some of it into savings?',
          answers: ['On Friday, if any is left', '✓ On Saturday, right away', 'When he’s a grown-up'],
          because: 'What is put away first can’t be spent by accident. By Friday, it’s usually gone.',
        },
        {
          asks: 'Mia saves $3 of every $10. Her grandpa gives her $20. How much goes into savings?',
          answers: ['$3', '✓ $6', '$17'],
          because: '$3 of the first $10 and $3 of the second make $6. She still has $14 to enjoy.',
        },
        {
          asks: 'Who has saved the most after ten weeks?',
          answers: [
            'Ava: $20 once, when she felt like it',
            '✓ Ben: $3 every single week',
            'Cleo: nothing for nine weeks, then $25',
          ],
          because: 'Ben has 10 × $3 = $30. Small amounts win when they never skip a week.',
        },
        {
          asks: 'You buy a bubble tea with money from your Spend jar. Is that bad for a saver?',
          answers: [
            '✓ No, that’s what this jar is for',
            'Yes, savers never have fun',
            'Only if somebody sees it',
          ],
          because: 'Saving doesn’t mean never spending. It means deciding **before** you spend.',
        },
      ],
      tips: [
        {
          title: 'A payday ritual',
          picture: 'jars',
          text: 'On payday, ask “What goes into savings before anything else?” and let your child decide how much. A small amount every week beats a big one now and then.',
        },
        {
          title: 'Show yours',
          picture: 'jars',
          text: 'Tell your child what you are saving for, what it costs and how far you’ve got. Children copy what they see.',
        },
      ],
    },
  ],
}
