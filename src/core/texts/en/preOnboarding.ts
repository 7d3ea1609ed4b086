/**
 * Supplies the welcome text seen before sign-up: two standalone greetings, one of them for the
 * beta, and three tabs that each pair a title with a paragraph. Line breaks inside the titles are
 * set by hand with \n, so rewording one means choosing new break points. Bold tags in the first
 * paragraph must stay paired for the renderer.
 */
export const preOnboarding = {
  welcomeToZunto: 'Welcome to Zunto',
  welcomeToZuntoBeta: 'Welcome to Zunto Beta',
  welcomeToZuntoTab: {
    title: 'KIDS GET SMARTER WITH MONEY. PARENTS GET PEACE OF MIND.',
    paragraph:
      'The Zunto app and cash card makes it easy for kids to gain real-life money skills. You can coach, guide or just keep an eye on things.\n\nZunto is issued by <bold>VQL</bold> and powered by <bold>VISA</bold>. That’s seriously secure.',
  },
  teachYourKidsTab: {
    title: 'YOU SET TASKS.\nKIDS EARN MONEY.\nJOB WELL DONE.',
    paragraph:
      'Whether emptying the dishwasher or taking out the garbage, your kids learn the value of earning money.\n\nAnd, when kids work for their own money, that can change the way they think about it. That’s smart.',
  },
  parentalControlTab: {
    title: 'YOU GET OVERSIGHT.\nDID WE MENTION\nPEACE OF MIND?',
    paragraph:
      'You can easily keep track and react to your kids’ spending activity. Plus, you can lock and unlock their cash cards at any time from the app. That’s extra reassuring.',
  },
}
