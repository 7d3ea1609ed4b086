/*
 * Holds the learning content about what things really cost: sales tax, cash rounding, and
 * comparing prices by amount or over time. It is a single exported constant, checked against the
 * shared topic type at compile time and containing no logic. Each trivia leads from a teaser and
 * summary to lessons, then to questions whose explanations work out the result, and ends with
 * activities for families. Many statements are Canadian facts, such as tax rates and coin rules,
 * so they are tied to the real world as well as to each other. Where a lesson or tip names a
 * source, it is a Markdown link.
 */
import type {Topic} from '../lessons'

/**
 * Rates are written out in prose and never computed, so a changed rate must be changed everywhere.
 * Ontario's 13% gives $11.30 in the teaser and lesson, $22.60 for the $20 game, and $113 for the
 * skates against $105 in Alberta. Cash goes to the nearest 5 cents: $4.98 is 2 cents from $5.00
 * and 3 from $4.95. Unit prices reverse the first impression: $4 for 400 g is $1.00 per 100 g, $6
 * for 500 g is $1.20. The jacket ends at $99 because the 10% off is taken from $110, not $100.
 */
export const prices: Topic = {
  id: 'prices',
  name: 'Prices and taxes',
  trivias: [
    {
      id: 'tax-surprise',
      title: 'The surprise at the till',
      description: 'Why $10 isn’t always $10',
      teaser: 'The tag says $10. The till says **$11.30**. Did somebody cheat?',
      summary: 'Sales tax is added at the till, and it depends on where you live. Basic groceries have none.',
      lessons: [
        {
          title: 'The price that grows',
          picture: 'receipt',
          text: `
            Nobody cheated. In Canada, most price tags don’t include the **sales tax**. It’s added when you pay.

            How much depends on the province: 5% in Alberta, 13% in Ontario. So $10 becomes $10.50 or $11.30.`,
          source: '[Canada Revenue Agency](https://www.canada.ca/en/services/taxes.html)',
        },
        {
          title: 'Not everything is taxed',
          picture: 'groceries',
          text: `
            Basic groceries like milk, bread, eggs and apples have **no sales tax**. Candy, chips and pop do.

            So if you have exactly $2, you can buy an apple for $2, but not a chocolate bar for $2.`,
        },
      ],
      questions: [
        {
          asks: 'You live in Ontario, where the tax is 13%, and have exactly $20. Can you buy a game with a $20 tag?',
          answers: ['Yes, exactly', '✓ No, it costs $22.60', 'Yes, you even get change'],
          because:
            '13% of $20 is $2.60. Add a bit for tax in your head, and you’ll never be short at the till.',
        },
        {
          asks: 'Which one has no sales tax?',
          answers: ['A can of pop', 'A chocolate bar', '✓ A bag of apples'],
          because: 'Apples are basic groceries: everybody has to eat. Candy and pop count as treats.',
        },
        {
          asks: 'The same $100 skates are sold everywhere. Where do you pay the least?',
          answers: ['✓ In Alberta (5% tax)', 'In Ontario (13% tax)', 'In Nova Scotia (14% tax)'],
          because:
            'The 5% called GST is the same all over Canada. Most provinces add their own tax. Alberta doesn’t.',
        },
        {
          asks: 'Does the store get to keep the tax?',
          answers: ['✓ No, it passes the tax on', 'Yes, that’s how stores earn money', 'Only on Sundays'],
          because:
            'The store collects it for the government. It helps to pay for things like roads, parks and schools.',
        },
      ],
      tips: [
        {
          title: 'Guess the total',
          picture: 'game',
          text: 'Before the cashier says the total, everybody guesses it, tax included. Whoever comes closest picks the music on the way home.',
        },
        {
          title: 'Treasure in the receipt',
          picture: 'groceries',
          text: 'Take a grocery receipt and look for the taxed items together; many stores mark them with a letter. Which ones did you expect, and which not?',
        },
      ],
    },
    {
      id: 'missing-penny',
      title: 'The missing penny',
      description: 'Coins, bills and their secrets',
      teaser: 'You pay $4.98 in cash and get **no change** from $5. Where did your 2 cents go?',
      summary: 'Canada gives out no more pennies. Cash totals are rounded to 5 cents, card payments aren’t.',
      lessons: [
        {
          title: 'Goodbye, penny',
          picture: 'coins',
          text: `
            Since 2013, no new pennies have been given out in Canada. Making one cost **more than one cent**!

            When you pay cash, the total is rounded to the nearest 5 cents: $1.02 becomes $1.00, and $1.03 becomes $1.05.
            When you pay by card, you pay the exact amount.`,
          source: '[Royal Canadian Mint](https://www.mint.ca)',
        },
        {
          title: 'Money with superpowers',
          picture: 'magnifier',
          text: `
            The $1 coin shows a loon, so everybody calls it a **loonie**. When the $2 coin came, it became the
            **toonie**.

            Our bills aren’t made of paper but of plastic. They have a see-through window and ink that you can feel. That
            makes them very hard to fake.`,
          source: '[Bank of Canada](https://www.bankofcanada.ca)',
        },
      ],
      questions: [
        {
          asks: 'Your total is $4.98, and you pay cash. How much do you pay?',
          answers: ['$4.95', '$4.98', '✓ $5.00'],
          because: '$5.00 is only 2 cents away, $4.95 is 3. Next time, rounding may be on your side.',
        },
        {
          asks: 'And how much is it if you pay the $4.98 by card?',
          answers: ['✓ $4.98', '$4.95', '$5.00'],
          because: 'A card doesn’t need coins, so nothing has to be rounded.',
        },
        {
          asks: 'You find an old penny under the couch. What is it worth?',
          answers: ['Nothing, it’s forbidden now', '✓ Still one cent', 'Always a fortune'],
          because:
            'Pennies keep their value, but stores may refuse them. A bank will take them, best in rolls of 50.',
        },
        {
          asks: 'How can you tell that a $20 bill is real?',
          answers: [
            'It smells of maple syrup',
            'It’s perfectly smooth and very shiny',
            '✓ Feel the ink, look through the window',
          ],
          because:
            'Fakes are often smooth, and their window isn’t clear. And the maple syrup? Many people swear they smell it, but it’s just a legend.',
        },
      ],
      tips: [
        {
          title: 'Empty the coin jar',
          picture: 'coins',
          text: 'Pour out your coins and let your child sort and count them. Who can make $5 with the fewest coins? And who with exactly 30?',
        },
        {
          title: 'Bill detectives',
          picture: 'magnifier',
          text: 'Take a bill and find three things that make it hard to copy: tilt it, feel it, look through it.',
        },
      ],
    },
    {
      id: 'big-box',
      title: 'Big box, small bargain',
      description: 'Compare prices like a pro',
      teaser: 'The big box is always cheaper. **Or is it?**',
      summary: 'Compare the price for the same amount. It’s the only fair race between two prices.',
      lessons: [
        {
          title: 'A fair race',
          picture: 'compare',
          text: `
            Small cereal: $4 for 400 g. Big cereal: $6 for 500 g. The big one looks like the better deal.

            Now compare 100 g of each. Small: **$1.00**. Big: **$1.20**. Surprise! This is called the **unit price**, and
            many stores print it in tiny numbers on the shelf.`,
        },
        {
          title: 'Why Grandma’s candy was cheaper',
          picture: 'groceries',
          text: `
            When your grandparents were little, a chocolate bar cost a dime or two. Over the years, prices slowly rise.
            That’s called **inflation**.

            The Bank of Canada tries to keep it near 2% a year: what costs $100 today would cost about $102 next year.`,
          source: '[Bank of Canada](https://www.bankofcanada.ca)',
        },
      ],
      questions: [
        {
          asks: 'Juice costs $3 for 1 litre or $5 for 2 litres. Which is cheaper per litre?',
          answers: ['The 1-litre bottle', '✓ The 2-litre bottle', 'It’s the same'],
          because: '$5 ÷ 2 = $2.50 per litre. But it’s only a bargain if you drink it before it goes bad.',
        },
        {
          asks: 'A bag of chips costs the same as last year, but there’s less inside. What happened to the price?',
          answers: ['✓ It went up, in disguise', 'It stayed the same', 'It went down'],
          because: 'You pay the same for less, so each chip costs more. Some call it “shrinkflation”.',
        },
        {
          asks: '“Super deal: 3 for $5!” One costs $1.50. What do you do?',
          answers: ['Take 3, it says super deal', 'Take 6, that’s even better', '✓ Do the math first'],
          because: '3 × $1.50 = $4.50. The “super deal” costs 50 cents more! A big sign isn’t a small price.',
        },
        {
          asks: 'You leave $100 in a drawer for ten years. What will it buy then?',
          answers: ['✓ Less than today', 'Exactly the same', 'More than today'],
          because:
            'The bill stays the same, but prices rise. That’s one reason why people put savings where they earn interest.',
        },
        {
          asks: 'A $100 jacket gets 10% more expensive. Then it’s 10% off. What does it cost now?',
          answers: ['$100', '✓ $99', '$90'],
          because: 'First it’s $110. 10% of that is $11, so $99 is left. Always ask: 10% **of what**?',
        },
      ],
      tips: [
        {
          title: 'Unit price patrol',
          picture: 'groceries',
          text: 'In the store, give your child one job: find the cereal, juice or pasta with the lowest price per 100 g or 100 mL.',
        },
        {
          title: 'Ask the grandparents',
          picture: 'call',
          text: 'Call a grandparent and ask what a movie, a bus ride and an ice cream cost when they were ten. Compare with today.',
        },
      ],
    },
  ],
}
