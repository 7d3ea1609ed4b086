/*
 * Supplies the topic on earning as a single typed object, which index.ts puts at the head of its
 * topics array. The trivias build on each other: being paid for help, then what remains of revenue
 * after costs, then what remains of pay after deductions. Words introduced in a lesson, such as
 * profit, gross and net, are used in the questions after it, so a lesson can't be dropped or
 * renamed without checking its questions. Nothing is calculated at run time; every sum is written
 * out by hand in the text.
 */
import type {Topic} from '../lessons'

/**
 * Sums to recheck when a number changes: 20 cups × $2 = $40, minus $15 costs, leaves $25, and the
 * $40 and the $2 also appear in that trivia's teaser and description. Three driveways at $8 make
 * $24, over 2 hours $12, with $8 and $24 as the tempting wrong answers. The café gives 4 × $17 −
 * $6 = $62 against 4 × $16 = $64 at the camp, so a bus fare of $4 would make them equal and break
 * the marked answer. Zoé's $900 and $780 stand in both teaser and lesson and imply $120 of
 * deductions.
 */
export const earning: Topic = {
  id: 'earning',
  name: 'Earning',
  trivias: [
    {
      id: 'where-money-comes-from',
      title: 'Where money comes from',
      description: 'Why people pay each other',
      teaser: 'Money doesn’t grow on trees. So where **does** it come from?',
      summary: 'People pay for help. Find out what somebody needs done, agree on a price, and do it well.',
      lessons: [
        {
          title: 'Somebody needs a hand',
          picture: 'helping',
          text: `
            You shovel Mr. Roy’s driveway, and he gives you $10. He is happy: his back doesn’t hurt. You are happy:
            you have $10.

            **Earning means making something better for somebody else.** Bakers do it, nurses do it, and so can you.`,
        },
        {
          title: 'Family jobs and paid jobs',
          picture: 'budget',
          text: `
            Some jobs at home are everybody’s: you clear your plate because you ate from it. Others are extra, and
            your family may pay for them.

            Agree on three things first: **what** has to be done, **by when**, and **for how much**. Then nobody gets
            a surprise on payday.`,
        },
      ],
      questions: [
        {
          asks: 'Nina wants to earn some money. Which question helps her most?',
          answers: [
            'What would I like to buy?',
            'Who do I know with lots of money?',
            '✓ What do people near me need done?',
          ],
          because: 'Pay comes from solving somebody’s problem. Find the problem, and you’ve found a job.',
        },
        {
          asks: 'Leo gets $5 for washing the car. He stops after one side. What’s fair?',
          answers: [
            '$5 now, he tried',
            '✓ He finishes the car, then gets his $5',
            'Nothing, even if he finishes it later',
          ],
          because: 'A deal has two halves: Leo does the whole job, and his dad pays the whole price.',
        },
        {
          asks: 'Which of these jobs would most families **not** pay for?',
          answers: ['✓ Making your own bed', 'Painting the fence', 'Raking the neighbour’s leaves'],
          because:
            'What you do for yourself is usually unpaid. Grown-ups don’t get money for brushing their teeth, either! But some families do pay for it, so ask yours.',
        },
        {
          asks: 'You shovel 3 driveways for $8 each. It takes you 2 hours. What did you earn in an hour?',
          answers: ['$8', '✓ $12', '$24'],
          because: '3 × $8 makes $24 for 2 hours, so $12 an hour. With this number you can compare jobs.',
        },
      ],
      tips: [
        {
          title: 'Two lists',
          picture: 'budget',
          text: 'Write two lists together: jobs that are everybody’s, and extra jobs that are paid. You can set up the paid ones as tasks in Zunto.',
        },
        {
          title: 'What did you do today?',
          picture: 'dinner',
          text: 'At dinner, tell your child what you did at work today and who was better off because of it. Many children know that their parents work, but not who it helps.',
        },
      ],
    },
    {
      id: 'lemonade-boss',
      title: 'The lemonade boss',
      description: 'What is left of a $2 lemonade',
      teaser: 'You sell lemonade for $40. Are you **$40 richer**?',
      summary: 'Profit is what’s left when all costs are paid. Always do that math before you start.',
      lessons: [
        {
          title: 'The lemonade sum',
          picture: 'lemonade',
          text: `
            You sell 20 cups for $2 each. That’s $40!

            Not so fast. The lemons, the sugar and the cups cost you $15. **$40 − $15 = $25.**

            The $40 is called **revenue**, the $15 **costs**, and the $25 **profit**. Only the profit
            makes you richer.`,
        },
        {
          title: 'Would anybody buy it?',
          picture: 'skills',
          text: `
            The best idea is worth nothing if nobody wants it. Ask three people first, and not only your grandparents:
            Would you buy this? What would you pay?

            Then listen, especially when they say no.`,
        },
      ],
      questions: [
        {
          asks: 'Omar sells bracelets for $4. The beads for each cost him $1.50. What’s his profit on one?',
          answers: ['$1.50', '✓ $2.50', '$5.50'],
          because:
            '$4 − $1.50 = $2.50. If a bracelet takes him an hour, that’s also what he earns in an hour.',
        },
        {
          asks: 'It’s cold and rainy. Nobody stops at your lemonade stand. What’s the smartest thing to try?',
          answers: ['Raise the price', 'Shout louder', '✓ Sell hot chocolate'],
          because: 'What people need changes with the weather. Good businesses change with it.',
        },
        {
          asks: 'Your lemonade costs $2, next door it’s $1.50. What could you do and still make a profit?',
          answers: [
            '✓ Make yours special, with fresh mint',
            'Sell it for less than you paid',
            'Tell everybody theirs is awful',
          ],
          because: 'Being cheaper is only one way to win. Being better or friendlier works, too.',
        },
        {
          asks: 'Ella takes in $30 at her stand. She had spent $35 on lemons. What happened?',
          answers: ['She made $30', 'She made $5', '✓ She lost $5'],
          because:
            'Her costs were higher than her revenue. That’s called a loss, and it happens to big companies as well. Next time: fewer lemons!',
        },
      ],
      tips: [
        {
          title: 'One real sale',
          picture: 'lemonade',
          text: 'Let your child run one real sale: old toys, cookies, dog walking. Lend the money for the start, and ask for it back before the profit is counted.',
        },
        {
          title: 'Don’t rescue it',
          picture: 'mistake',
          text: 'If nothing sells, don’t secretly buy it all. Ask “What would you try next?” A small flop at ten teaches more than a big one at thirty.',
        },
      ],
    },
    {
      id: 'missing-pay',
      title: 'The case of the missing pay',
      description: 'Why less arrives than you earn',
      teaser: 'Zoé earned $900. Only $780 arrived. **Who took the rest?** Solve the case!',
      summary:
        'Gross is what you earn, net is what arrives. The difference pays for things that everybody shares.',
      lessons: [
        {
          title: 'Where did it go?',
          picture: 'payslip',
          text: `
            Zoé is 19 and has a new job. At the top of her payslip it says: **gross pay $900**. Then come some lines
            with a minus. At the bottom: **net pay $780**.

            Gross is what she earned. Net is what she gets. The lines between them are called **deductions**.`,
        },
        {
          title: 'Three lines with a minus',
          picture: 'town',
          text: `
            - **Income tax** helps to pay for hospitals, schools and roads.
            - **CPP** is a pension: money for when she’s older. In Quebec it’s called QPP.
            - **EI** helps people who lose their job.

            So nobody stole anything. Case closed!`,
          source: '[Canada Revenue Agency](https://www.canada.ca/en/services/taxes.html)',
        },
      ],
      questions: [
        {
          asks: 'You want to know how much you can spend. Which number on the payslip do you need?',
          answers: ['✓ Net pay', 'Gross pay', 'Deductions'],
          because:
            'Gross is before, net is after. A trick to remember it: a **net** holds what you’ve caught.',
        },
        {
          asks: 'What if nobody paid taxes any more?',
          answers: [
            'Everybody would be richer, and that’s all',
            'The banks would pay for everything',
            '✓ Schools and hospitals would run out of money',
          ],
          because: 'Taxes are how a country shares its big bills. No family could pay for a hospital alone.',
        },
        {
          asks: 'The café pays $17 an hour, but the bus costs you $6 a day. The camp next door pays $16. You’d work 4 hours a day. Where do you keep more?',
          answers: ['At the café', '✓ At the camp', 'It’s the same'],
          because: 'Café: 4 × $17 − $6 = $62. Camp: 4 × $16 = $64. What a job costs you counts, too.',
        },
        {
          asks: 'Zoé pays for EI every month and never loses her job. Was it money for nothing?',
          answers: [
            '✓ No, she was protected all the time',
            'Yes, she should get it all back',
            'Yes, only unlucky people should pay',
          ],
          because:
            'It works like a bike helmet: you’re glad if you never need it. And her money helped others who did.',
        },
        {
          asks: 'Zoé gets a raise from $18 to $20 an hour and works 40 hours a week. How much more does she earn a week, before deductions?',
          answers: ['$2', '$40', '✓ $80'],
          because: '40 × $2 = $80 gross. A bit less of it arrives, because the deductions grow, too.',
        },
      ],
      tips: [
        {
          title: 'Read a payslip',
          picture: 'payslip',
          text: 'Show your child a payslip, yours or a made-up one. Who finds gross, net and a deduction first?',
        },
        {
          title: 'A walk through your taxes',
          picture: 'town',
          text: 'On your next walk, count what taxes help to pay for: the street lamp, the library, the snowplow. Can you find ten things?',
        },
      ],
    },
  ],
}
