import type {Topic} from '../lessons'

/**
 * Lessons, questions, answers and tips get their ids from their position, so inserting one in the
 * middle shifts the ids after it; adding at the end doesn't. The sums have to agree between
 * question, answers and explanation: 10% of $1,000 is $100, so $1,100 goes back; 12 × $90 is
 * $1,080 against 24 × $50 at $1,200; and $500 costs $100 at 20% but earns $15 at 3%. In the candy
 * tip, 10 plus 2 a day reaches 20 after five days, while 20% on the growing pile passes 20 on the
 * fourth.
 */
export const borrowing: Topic = {
  id: 'borrowing',
  name: 'Borrowing',
  trivias: [
    {
      id: 'bring-it-back',
      title: 'The rules of borrowing',
      description: 'What if your dog eats it?',
      teaser: 'You borrowed a game, and your **dog ate it**. Who pays?',
      summary: 'Borrowing is a promise: what, until when, and what if something happens to it.',
      lessons: [
        {
          title: 'A promise with a date',
          picture: 'lending',
          text: `
            Borrowed means: it isn’t yours, and it goes back. That’s true for a bike, a book and $5.

            Agree on three things before you take it: **what**, **until when**, and **what if** something happens to it.`,
        },
        {
          title: 'The trust jar',
          picture: 'promise',
          text: `
            Each time you give something back on time, a bit of trust goes into an invisible jar. Forget it once, and a big
            scoop comes out.

            Banks have such a jar for every grown-up. It decides who may borrow money, and how much it costs.`,
        },
      ],
      questions: [
        {
          asks: 'You promised to pay back $5 on Friday. It’s Friday, and you only have $2. What’s best?',
          answers: [
            'Stay away until you have all of it',
            '✓ Pay $2 and say when the rest comes',
            'Hope it’s forgotten',
          ],
          because: 'People get angry about silence, not about $3. Speaking up keeps their trust.',
        },
        {
          asks: 'You borrowed a game, and your dog ate it. Who pays for a new one?',
          answers: ['The owner, that’s bad luck', 'Nobody, dogs do that', '✓ You'],
          because: 'Whoever borrows a thing looks after it. The dog was on your side of the deal.',
        },
        {
          asks: 'Your cousin still owes you $10. Now he’d like to borrow $5 more. What’s a fair answer?',
          answers: [
            '✓ “First the $10, then we’ll see.”',
            '“Sure, take $20!”',
            '“Never talk to me about money again.”',
          ],
          because: 'You can be kind and still say no. Lend only what you could live without.',
        },
        {
          asks: 'Which of these is **not** borrowing?',
          answers: [
            'Taking home a library book',
            '✓ Eating your brother’s chocolate',
            'Using Grandpa’s drill for a day',
          ],
          because: 'What you can’t give back isn’t borrowed. It’s a gift. Or trouble!',
        },
      ],
      tips: [
        {
          title: 'A tiny contract',
          picture: 'promise',
          text: 'If your child borrows money from you, write it down: how much, until when, both names. Keep to it, even if it’s only $2.',
        },
        {
          title: 'Visit a library',
          picture: 'skills',
          text: 'Get your child a library card. It’s the friendliest way to practise borrowing, and many libraries lend games, tools and even skates.',
        },
      ],
    },
    {
      id: 'price-of-now',
      title: 'The price of “now”',
      description: 'What borrowed money costs',
      teaser: 'Borrow $200, give back **$220**. Why would anybody do that?',
      summary: 'Interest is the price for not waiting. Always ask what you’ll have paid in the end.',
      lessons: [
        {
          title: 'Rent for money',
          picture: 'interest',
          text: `
            Your uncle wants a $200 scooter **now**, but has no money. A bank lends him $200. A year later, it wants $220
            back.

            The extra $20 is **interest**: the price for not waiting.`,
        },
        {
          title: 'Will I still have it?',
          picture: 'town',
          text: `
            Is borrowing bad? No. Almost nobody could buy a house without it.

            Here’s a question that helps: **Will I still have it when the last payment is due?** A house: yes. A
            pizza party: not even the leftovers.`,
        },
      ],
      questions: [
        {
          asks: 'Aunt Rosa borrows $1,000 for one year at 10% interest. How much does she pay back?',
          answers: ['$1,000', '$1,010', '✓ $1,100'],
          because: '10% of $1,000 is $100. That’s what “now” costs her.',
        },
        {
          asks: 'For which of these does borrowing make the most sense?',
          answers: [
            '✓ A course that leads to a good job',
            'A birthday party on Saturday',
            'This year’s newest and fastest phone',
          ],
          because: 'The course can bring in money for years. The party is over before the first payment.',
        },
        {
          asks: 'Same loan, two offers: 12 payments of $90 or 24 payments of $50. Which costs less in the end?',
          answers: ['24 × $50, the payments are smaller', '✓ 12 × $90', 'It’s the same'],
          because:
            '12 × $90 = $1,080. 24 × $50 = $1,200. Small payments feel light, but there are many of them.',
        },
        {
          asks: '“Take it home today, pay nothing for 6 months!” What should a smart customer ask?',
          answers: [
            'Can I have two?',
            'How long does the offer last?',
            '✓ What will I have paid in the end?',
          ],
          because:
            'Nothing now doesn’t mean nothing. Often a lot of interest is waiting at the end of the 6 months.',
        },
      ],
      tips: [
        {
          title: 'Borrow at home, with interest',
          picture: 'interest',
          text: 'If your child can’t wait for something small, lend the money and ask for 10% on top. Afterwards, talk about it: was “now” worth it?',
        },
        {
          title: 'Your biggest loan',
          picture: 'dinner',
          text: 'Tell your child about money that you borrowed: what it was for, how long you pay, and whether you’d do it again.',
        },
      ],
    },
    {
      id: 'card-with-a-catch',
      title: 'The card with a catch',
      description: 'How credit cards really work',
      teaser: 'The bank pays for everything. **What’s the catch?**',
      summary: 'A credit card is fine if the whole bill is paid each month. If not, it gets expensive.',
      lessons: [
        {
          title: 'First the bank, then you',
          picture: 'creditCard',
          text: `
            With a credit card, the bank pays the store. Once a month, it sends a bill.

            Pay **all of it** by the due date, and you pay no interest on what you bought. Pay only a part, and interest comes on
            top: with many cards, around 20% a year.`,
          source:
            '[Financial Consumer Agency of Canada](https://www.canada.ca/en/financial-consumer-agency.html)',
        },
        {
          title: 'A report card for grown-ups',
          picture: 'promise',
          text: `
            In Canada, grown-ups who borrow get a **credit score** between 300 and 900. Paying on time makes it go up.

            Banks look at it before they lend money. Some landlords do, too. So it can even decide where you’ll live.`,
        },
      ],
      questions: [
        {
          asks: 'Mom’s credit card bill is $400. How does she avoid interest?',
          answers: [
            'She pays the $10 minimum',
            '✓ She pays all $400 on time',
            'She pays with another credit card',
          ],
          because: 'After the minimum, the rest still costs interest, month after month.',
        },
        {
          asks: 'Dan owes $1,000 at 20% a year and doesn’t pay anything for a year. What does he owe then?',
          answers: ['$1,000', '$1,020', '✓ At least $1,200'],
          because: '20% of $1,000 is $200. Interest on the interest and late fees can come on top.',
        },
        {
          asks: 'What’s best for a credit score?',
          answers: ['✓ Paying every bill on time', 'Owning ten credit cards', 'Earning a lot'],
          because: 'The score doesn’t ask how rich you are. It asks whether you keep your promises.',
        },
        {
          asks: 'Why can’t a 12-year-old sign up for a credit card?',
          answers: [
            '✓ You have to be an adult to sign for a debt',
            'Children lose their cards much too often',
            'Stores don’t allow it',
          ],
          because:
            'That’s at 18 or 19, depending on the province. Until then, you can practise with money that you really have.',
        },
        {
          asks: 'Ben has $500. He could pay back his card debt, which costs 20% a year, or save it at 3%. What’s smarter?',
          answers: ['✓ Pay back the debt', 'Save it, so it grows', 'Half and half'],
          because: '$500 of debt costs him $100 a year. In savings, the $500 would bring him only $15.',
        },
      ],
      tips: [
        {
          title: 'Read a bill together',
          picture: 'creditCard',
          text: 'Show your child a credit card bill and look for three numbers: the balance, the minimum payment and the interest rate.',
        },
        {
          title: 'The 20% game',
          picture: 'game',
          text: 'Put 10 candies on the table as a “debt”. Each day it isn’t paid back, add 2. How long until it has doubled? Five days, and less if interest earns interest!',
        },
      ],
    },
  ],
}
