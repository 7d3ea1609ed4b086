/*
 * Provides the texts and quizzes on putting money aside, as plain data that other modules can
 * import. The trivias build on one another, from saving a share of each payment to dividing a goal
 * into weeks, then to bank interest and finally to shares. Later parts lean on earlier ones: the
 * investing lesson sends money that is needed soon back to the savings account explained before
 * it. Inside a trivia, the lessons introduce the idea, the questions test it with small numbers,
 * and the tips turn it into something a parent and child can do together.
 */
import type {Topic} from '../lessons'

/**
 * Backtick texts keep their line breaks and indentation as part of the string; blank lines part
 * paragraphs, and "- " starts list items. Quoted texts use the curly ’ because a straight one
 * would end the string. Figures are linked: saving $3 of every $10 matches the jar split of 30
 * cents per dollar, so $20 gives $6. The $60 goal at $5 takes 12 weeks, hence 12 ladder steps; at
 * $6 it takes 10, and $25 sunglasses cost 5 weeks. Interest compounds: 100 × 1.03 × 1.03 = 106.09,
 * and 30 years give about $242.73, hence "more than $240".
 */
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
          picture: 'emptyWallet',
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
            'Cleo: nothing for nine weeks, then $25',
            '✓ Ben: $3 every single week',
          ],
          because: 'Ben has 10 × $3 = $30. Small amounts win when they never skip a week.',
        },
        {
          asks: 'You buy a bubble tea with money from your Spend jar. Is that bad for a saver?',
          answers: [
            '✓ No, that’s what this jar is for',
            'Yes, savers never buy treats',
            'Only if it’s a large one',
          ],
          because: 'Saving doesn’t mean never spending. It means deciding **before** you spend.',
        },
      ],
      tips: [
        {
          title: 'A payday ritual',
          picture: 'jars',
          text: 'On payday, ask “What goes into savings before anything else?” and let your child decide how much. A little every week beats a lot now and then.',
        },
        {
          title: 'Show yours',
          picture: 'talk',
          text: 'Tell your child what you are saving for, what it costs and how far you’ve got. Children copy what they see.',
        },
      ],
    },
    {
      id: 'wish-to-goal',
      title: 'From wish to goal',
      description: 'Fit a big dream into small weeks',
      teaser: 'A $60 skateboard with $5 a week? **You can do it.** Here’s how.',
      summary: 'A goal is a wish with a price and a date. Divide it by weeks, and it becomes small.',
      lessons: [
        {
          title: 'Two numbers turn a wish into a goal',
          picture: 'goal',
          text: `
            “I want a skateboard” is a wish. “I’ll have $60 in 12 weeks” is a **goal**.

            Now divide: $60 in 12 weeks is $5 a week. If that’s too much, take more weeks. If it’s too slow, earn a bit
            extra. **You** are the boss of both numbers.`,
        },
        {
          title: 'See it grow',
          picture: 'calendar',
          text: `
            Waiting is easier when you can see how far you’ve come. Draw a ladder with 12 steps and colour one each
            week. Halfway up? Celebrate! (For free.)`,
        },
      ],
      questions: [
        {
          asks: 'Which of these is a goal?',
          answers: [
            'I really, really want new headphones',
            '✓ I’ll have $45 for headphones by June 1',
            'One day I’ll have lots of money',
          ],
          because: 'It has a price and a date, so you know what to do this week. The others are wishes.',
        },
        {
          asks: 'You save $5 a week for a $60 skateboard. How long does it take?',
          answers: ['5 weeks', '✓ 12 weeks', '60 weeks'],
          because: '60 ÷ 5 = 12. Save $6 a week instead, and you’ll skate two weeks earlier.',
        },
        {
          asks: 'You have $40 for the skateboard when you see cool sunglasses for $25. What do you ask yourself first?',
          answers: [
            'Do my friends have them?',
            'Are they cheaper here than anywhere else?',
            '✓ How much longer will I wait for my skateboard?',
          ],
          because:
            'At $5 a week, the sunglasses cost you five more weeks. Maybe they’re worth it, maybe not. Now you know the real price.',
        },
        {
          asks: 'Your goal feels endless. What really gets you there sooner?',
          answers: [
            '✓ Doing one extra job a week',
            'Counting your money every hour',
            'Borrowing from your own savings',
          ],
          because:
            'Only two things help: more coming in, or less going out. Counting is fun, but adds nothing.',
        },
      ],
      tips: [
        {
          title: 'A picture on the fridge',
          picture: 'calendar',
          text: 'Put a picture of your child’s goal on the fridge, with the price below it and a line for each week. Let your child colour in the lines.',
        },
        {
          title: 'Add a little',
          picture: 'growing',
          text: 'You could add 50 cents for each dollar your child saves for a goal. Many employers do the same for their workers’ pensions.',
        },
      ],
    },
    {
      id: 'money-that-grows',
      title: 'Money that grows',
      description: 'What a bank does with your savings',
      teaser: 'Put $100 away, do **nothing**, and get more than $100 back. Magic?',
      summary:
        'Interest is what a bank pays you for your money. Leave it there, and even the interest earns interest.',
      lessons: [
        {
          title: 'Rent for your money',
          picture: 'bank',
          text: `
            You put $100 into a savings account. The bank lends a part of it to others, for example to a family that
            buys a house. They pay for that, and the bank passes some of it on to you. That’s called **interest**.

            At 3% a year, your $100 has become $103 after one year.`,
        },
        {
          title: 'Is it safe there?',
          picture: 'card',
          text: `
            What if a bank runs out of money? Canada thought of that. The **CDIC** protects savings at its member
            banks, up to many thousands of dollars. It doesn’t cost you a cent.

            Your piggy bank can’t promise that.`,
          source: '[Canada Deposit Insurance Corporation](https://www.cdic.ca)',
        },
      ],
      questions: [
        {
          asks: 'Why does a bank pay you interest?',
          answers: [
            'To say thanks for visiting',
            '✓ Because it uses your money meanwhile',
            'Because it has more money than it needs',
          ],
          because: 'It lends your money to others, earns something with it, and shares a part with you.',
        },
        {
          asks: 'You leave $200 in an account that pays 3% a year. What’s there after one year?',
          answers: ['$203', '✓ $206', '$230'],
          because: '3% means $3 for every $100. You have two hundreds, so $6.',
        },
        {
          asks: '$100 at 3% a year becomes $103. And after the second year?',
          answers: ['$103', '$106', '✓ $106.09'],
          because:
            'In the second year, your $3 earns interest, too: 9 cents. Sounds tiny? After 30 years, your $100 would be more than $240!',
        },
        {
          asks: 'Which money should **not** go into a savings account?',
          answers: [
            '✓ What you need for lunch tomorrow',
            'What you save for a bike next summer',
            'What your aunt gave you for later',
          ],
          because: 'Savings grow while you leave them alone. Keep what you need soon within reach.',
        },
        {
          asks: 'Your savings earn 1% a year, but prices rise by 2%. What happens to what you can buy?',
          answers: ['It grows a little', '✓ It shrinks a little', 'It stays the same'],
          because:
            'Your money grows, but prices grow faster. Look for an account that at least keeps up with them.',
        },
      ],
      tips: [
        {
          title: 'The bank of Mom and Dad',
          picture: 'growing',
          text: 'Play bank for a month: for each dollar that your child hasn’t touched by Sunday, pay 5 cents. It’s far more than any bank pays, but your child can watch it grow.',
        },
        {
          title: 'Look up a rate',
          picture: 'bank',
          text: 'Compare the interest of two savings accounts together. Work out what $100 would earn in a year in each of them.',
          source:
            '[Financial Consumer Agency of Canada](https://www.canada.ca/en/financial-consumer-agency.html)',
        },
      ],
    },
    {
      id: 'own-a-slice',
      title: 'Own a slice',
      description: 'What investing means',
      teaser: 'You can own a piece of a real company. **A tiny one!**',
      summary: 'Shares can grow a lot or shrink a lot. Spread your money, and give it years.',
      lessons: [
        {
          title: 'Shares are slices',
          picture: 'shares',
          text: `
            A company can cut itself into thousands of tiny slices, called **shares**. If you buy one, you own a bit of the
            company.

            When it does well, your slice can become worth more, and you may get a part of the profit. When it does badly,
            your slice shrinks. **Nobody can promise which.**`,
        },
        {
          title: 'Many small baskets',
          picture: 'manyBaskets',
          text: `
            Don’t carry all your eggs in one basket. A **fund** owns slices of hundreds of companies at once. If one of them
            trips, the others keep walking.

            And investing takes years. What you need soon belongs in a savings account.`,
          source: '[Get Smarter About Money](https://www.getsmarteraboutmoney.ca)',
        },
      ],
      questions: [
        {
          asks: 'You own one share of a toy company. What is yours?',
          answers: ['One toy a year', '✓ A tiny piece of the company', 'The right to free toys'],
          because:
            'You’re one of its owners, together with thousands of others. Often you may even vote on what it does.',
        },
        {
          asks: '“Double your money in a week, without any risk!” What’s wrong with this ad?',
          answers: [
            'A week is much too slow for that',
            'Nothing, so hurry',
            '✓ Big profits always come with risk',
          ],
          because:
            'Whoever promises both wants your money. Grown-ups lose millions to this trick every year.',
        },
        {
          asks: 'Lea puts $100 into Bloop Inc. Tom puts $1 each into 100 companies, Bloop among them. Bloop goes broke. Who loses what?',
          answers: ['✓ Lea $100, Tom $1', 'Both lose $100', 'Both lose $1'],
          because:
            'Tom had 99 other baskets. Spreading your money is like wearing a helmet: falls hurt less.',
        },
        {
          asks: 'Your class trip is in three months. Where should the money for it wait?',
          answers: ['In shares, they could grow', '✓ In a savings account', 'In the most exciting company'],
          because: 'In three months, shares may be up or down. Only invest what can stay there for years.',
        },
        {
          asks: 'You bought a share for $20. Now it’s worth $15. What will it be worth next year?',
          answers: ['$20 again, it always comes back', '✓ Nobody knows', '$10, it’s on its way down'],
          because:
            'It can go up again, or further down. Not even experts can tell. That’s why you need years, and good nerves.',
        },
      ],
      tips: [
        {
          title: 'Company spotting',
          picture: 'groceries',
          text: 'Look around your kitchen and find out who makes what. Which company would your child like to own a slice of, and why?',
        },
        {
          title: 'Play investors',
          picture: 'game',
          text: 'Choose three companies together and write down what one share costs. Look again after a month. Nobody has to buy anything!',
        },
      ],
    },
  ],
}
