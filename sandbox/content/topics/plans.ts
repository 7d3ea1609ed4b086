/*
 * Supplies the quiz and reading material on planning money as one constant object, with no
 * functions and no state. The data nests: the topic holds trivias, and each trivia pairs short
 * lessons with multiple-choice questions and with tips addressed to a parent. Content runs from a
 * weekly budget through an emergency fund to goals that take months or years. The questions reuse
 * ideas and sometimes figures from the lessons beside them, so a trivia has to be edited as a
 * whole. The import is type-only and is erased on compilation, so loading this module doesn't load
 * the lessons module.
 */
import type {Topic} from '../lessons'

/**
 * Exactly one answer per question starts with "✓ ", and its position varies, so the mark must move
 * with its text. Sums must survive edits: 8 + 7 + 2 + 3 fills the $20 plan, and 12 − (5 + 4 + 1)
 * leaves $2. The trip's 240 ÷ 6 = 40 a month in the lesson also supports the later question, where
 * (240 − 60) ÷ 6 = 30 is called $10 smaller. Both savers reach $600: 5 × 12 × 10 and 10 × 12 × 5.
 * The $20 pizza works because 20 ÷ 4 = 5, all that one friend has.
 */
export const plans: Topic = {
  id: 'plans',
  name: 'Making plans',
  trivias: [
    {
      id: 'first-budget',
      title: 'Be the boss of your money',
      description: 'Your first budget',
      teaser: 'Where did all your money go? **Tell it where to go** instead!',
      summary: 'A budget is a plan made before the money comes. If it doesn’t fit, change the plan.',
      lessons: [
        {
          title: 'A plan for each dollar',
          picture: 'budget',
          text: `
            A **budget** is a small list: what comes in, what goes out, and what’s left.

            Without one, you wonder where your money went. With one, you tell it where to go.`,
        },
        {
          title: 'Inès and her $20',
          picture: 'calendar',
          text: `
            Inès gets $20 a week. This is her plan:

            - $8 for fun with friends
            - $7 for her new skateboard
            - $2 to share
            - $3 for surprises

            Every dollar has a job, even the ones for surprises.`,
        },
      ],
      questions: [
        {
          asks: 'When is the best time to make a budget?',
          answers: ['✓ Before the money comes', 'When the money is gone', 'Once you’re rich'],
          because: 'A plan you make afterwards is just a list of regrets.',
        },
        {
          asks: 'It’s Wednesday, and Inès has spent her $8 for fun. Her friends want to go out. What now?',
          answers: ['Take it from the skateboard', 'Borrow it', '✓ Suggest something free'],
          because:
            'Sledding, basketball, a movie at home: some of the best afternoons cost nothing. On payday, there’s new fun money.',
        },
        {
          asks: 'Jay plans $5 a week for snacks. He always spends $8. What should he do?',
          answers: ['✓ Change the plan, or the snacks', 'Stop planning, it’s useless', 'Hide the receipts'],
          because:
            'A budget isn’t a punishment. If it’s wrong three times in a row, make one that fits your real life.',
        },
        {
          asks: 'You get $12 a week. $5 is for fun, $4 for savings, $1 to share. How much has no job yet?',
          answers: ['$1', '✓ $2', '$3'],
          because: '$12 − $10 = $2. Give it a job, too, or it’ll find one at the candy store.',
        },
      ],
      tips: [
        {
          title: 'Three lines are enough',
          picture: 'budget',
          text: 'Write your child’s first budget on one sticky note: fun, savings, sharing. Look at it again after a month and let your child change it.',
        },
        {
          title: 'Plan one real thing',
          picture: 'groceries',
          text: 'Give your child a budget for something real, like $25 for Friday’s family dinner. Your child plans and chooses; you only push the cart.',
        },
      ],
    },
    {
      id: 'umbrella-fund',
      title: 'The umbrella fund',
      description: 'Be ready for bad surprises',
      teaser: 'Your bike has a flat tire. **Good thing** you have an umbrella!',
      summary: 'Something always breaks. With a little money kept for it, it’s only a small problem.',
      lessons: [
        {
          title: 'Surprises that aren’t',
          picture: 'rainyDay',
          text: `
            A flat tire. Broken headphones. A friend’s birthday that you forgot. You don’t know **when** such things happen,
            but you know **that** they will.

            An **emergency fund** is money that waits for them, like an umbrella at the door.`,
        },
        {
          title: 'How big is your umbrella?',
          picture: 'jars',
          text: `
            Grown-ups are often told to keep enough to live on for three to six months. That’s a lot! They build it up over
            years.

            Yours can be small. With $20, you can fix a tire, and with $30, you won’t even be nervous.`,
          source:
            '[Financial Consumer Agency of Canada](https://www.canada.ca/en/financial-consumer-agency.html)',
        },
      ],
      questions: [
        {
          asks: 'Which one is a job for your emergency fund?',
          answers: [
            'Sneakers on sale',
            'A new game that’s half price today',
            '✓ A flat tire on the way to school',
          ],
          because: 'Ask three things: Is it a surprise? Do I need it? Is it urgent? A sale is none of them.',
        },
        {
          asks: 'You’ve spent $15 from the fund on a new tire. What’s next?',
          answers: [
            '✓ Fill it up again, bit by bit',
            'Spend the rest, it’s too little now',
            'Be sad, the plan failed',
          ],
          because:
            'The plan worked! That’s what the money was for. Now get the umbrella ready for the next rain.',
        },
        {
          asks: 'Kim puts $2 a week into her emergency fund. How long until she has $30?',
          answers: ['2 weeks', '✓ 15 weeks', '60 weeks'],
          because: '30 ÷ 2 = 15. If she starts in September, she’s ready for Christmas.',
        },
        {
          asks: 'Why shouldn’t emergency money sit together with your fun money?',
          answers: [
            'It’s against the law',
            'It would earn too much interest',
            '✓ You’d spend it without noticing',
          ],
          because: 'Money without a name looks like money for anything. Another jar is enough.',
        },
      ],
      tips: [
        {
          title: 'Name the jar together',
          picture: 'rainyDay',
          text: 'Let your child give the emergency jar a silly name and start it with $5. “Captain Umbrella” is harder to rob than “savings”.',
        },
        {
          title: 'Your last surprise',
          picture: 'dinner',
          text: 'Tell your child about the last thing that broke at home: what it cost and where the money came from.',
        },
      ],
    },
    {
      id: 'elephant-slices',
      title: 'How to eat an elephant',
      description: 'Big plans in small slices',
      teaser: 'A $240 camping trip? **Impossible!** Unless you slice it.',
      summary: 'Slice big plans into small steps, and start early. Time is the best helper you have.',
      lessons: [
        {
          title: 'Slice by slice',
          picture: 'trip',
          text: `
            The camping trip costs $240, and it’s in 6 months. Scary? Slice it: that’s $40 a month. Slice again: about $10
            a week.

            Suddenly it’s not an elephant any more. It’s a snack.`,
        },
        {
          title: 'A plan for years',
          picture: 'growing',
          text: `
            Some plans take more years than you’ve lived. Many families save for college, university or an apprenticeship in an
            **RESP**.

            The government helps: for each dollar that the family puts in, it adds at least 20 cents, up to a limit each
            year.`,
          source:
            '[Government of Canada: education savings](https://www.canada.ca/en/services/benefits/education/education-savings.html)',
        },
      ],
      questions: [
        {
          asks: 'The trip costs $240 and is in 6 months. Grandma gives you $60. How much do you save each month?',
          answers: ['✓ $30', '$40', '$60'],
          because: '$240 − $60 = $180, and 180 ÷ 6 = 30. Grandma made each slice $10 smaller.',
        },
        {
          asks: 'Your parents put $100 into your RESP. How much does the government add, at the least?',
          answers: ['20 cents', '✓ $20', '$100'],
          because: '20 cents for each of 100 dollars. It’s hard to find a better deal for savers.',
        },
        {
          asks: 'It’s half-time, and you’re $20 behind your plan. What’s the best move?',
          answers: ['Give up', 'Don’t look at the plan any more', '✓ Make a new plan from here'],
          because:
            'Every captain corrects the course. Earn a bit more, spend a bit less, or choose a cheaper tent.',
        },
        {
          asks: 'Ana saves $5 a month from age 8. Bo saves $10 a month from age 13. Who has more money at 18?',
          answers: ['Bo, he saves twice as much', '✓ Ana, thanks to the interest', 'Exactly the same'],
          because:
            'Both put in $600. But Ana’s money was in the bank longer and earned more interest. Starting early beats starting big.',
        },
        {
          asks: 'Four friends plan a pizza night for $60. One of them has only $5. What’s a good plan?',
          answers: ['She stays at home', '✓ Make pizza together for $20', 'Each pays $15, that’s fair'],
          because: 'A good plan fits everybody’s wallet. And you get to choose the toppings.',
        },
      ],
      tips: [
        {
          title: 'Plan a trip backwards',
          picture: 'trip',
          text: 'Choose a day trip for the summer. Write down what it costs, and slice it back to this week. What can everybody put in?',
        },
        {
          title: 'Show the long plan',
          picture: 'growing',
          text: 'If you have an RESP for your child, show how much is in it and how it has grown. If you don’t, look up whether your family could get money without paying in: some can.',
          source:
            '[Government of Canada: education savings](https://www.canada.ca/en/services/benefits/education/education-savings.html)',
        },
      ],
    },
  ],
}
