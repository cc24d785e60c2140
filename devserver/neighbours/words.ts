/** What neighbours talk about among themselves, line by line in turn. */
export const TALKS: readonly (readonly string[])[] = [
  ["Who ate the roof of my Snack Farm?", "The wind!", "There are crumbs on your chin, wind."],
  ["My babies wanted one more bedtime story. That was nine stories ago."],
  ["What rhymes with Sparkles?", "Larkles!", "That's not a word.", "It is now."],
  ["I tucked in a giant today. He said thank you. 🥹"],
  ["Tip from my Nana: tickle under the left foot first."],
  ["I counted my babies: 212. Then again: 214?", "Two are mine. Send them home by supper!"],
  [
    "My hero fell asleep on the Cookie Wall. Does that count?",
    "Mine snores. Nobody dares to come.",
  ],
  ["I found a teddy by the swamp. He's staying for tea until somebody misses him. 🧸"],
  [
    "How do you build so fast?",
    "I promise my builders a cookie.",
    "I did. Now I have half a wall.",
  ],
  ["The goblins are grumpy because nobody invites them.", "I did! They ate the invitation."],
  ["Peekaboo! 👀", "I saw you first!"],
  ["I drew a map to my secret cookie patch. Has anyone seen my map?"],
  ["There's a hole in my wall. It looks like a bite. No more questions, please."],
  ["Can you pop a bubble shield with a fork?", "Not mine! Put the fork down!"],
  ["We're playing hide and seek. Has anybody seen Baby Number 38?", "She's winning."],
  ["Does anyone want blocks? All of mine are square."],
  ["Whose balloon just took my hat?", "Sorry! I pulled the wrong string. 🎈"],
  ["My milk bottle is full. Time to tickle somebody!", "Wait for me, I'm still in my pyjamas!"],
  ["What do you call a giant who can't sleep?", "I don't know, what?", "LOUD."],
  ["I named all my babies Bob. It saves time.", "What does Bob say?", "Which Bob?"],
  ["There's a rattle in my soup!", "Lucky you! 🍀"],
  ["I was very brave today. I looked under the bed.", "And?", "Dust. We're friends now."],
  ["I'll trade one carrot for one cake.", "Nobody has ever wanted that."],
  ["There's a cake on my table and it's nobody's birthday.", "Then it's everybody's! 🎂"],
  ["The first patient in my Baby Hospital is a spoon.", "Get well soon, spoon. 🥄"],
  ["Mud pie is ready!", "The eating kind?", "The throwing kind."],
  ["I promised to be quiet today. Typing doesn't count."],
  ["My peeker came home and only talked about your curtains.", "They ARE nice curtains."],
  ["How many pillows are too many?", "Nobody has ever got that far."],
  ["Ten babies, one bathtub. Wish me luck!", "Bring a towel. Bring ten. 🛁"],
  ["My hero is afraid of snails.", "They're very fast when you don't look. 🐌"],
  ["My crown is in the wash. Today I rule with a colander."],
  ["I found a candy tree!", "Where?", "In my tummy, now."],
  ["Who sang so nicely last night?", "That was my tummy."],
  ["Today: snack, nap, snack. Tomorrow: nap, snack, nap. I like a change."],
  ["I can whistle!", "We can hear it.", "I can whistle LOUDER!"],
  ["Please take your ducks out of my moat.", "You have a moat?", "I have ducks and a puddle. 🦆"],
  ["That cloud looks like a sheep.", "It IS my sheep. Long story."],
  ["Who is the tallest lord here?", "Me!", "Get off the chair."],
  ["I wrote a song about snacks. It has one word.", "Is it snacks?", "You've heard it?!"],
  ["If you find a blue mitten, careful: it bites."],
  ["I lost a tooth! I found a tooth! It was in the cookie."],
  ["My builders say the tower leans. I say the world leans."],
  ["Nana says whoever shares a cookie gets a smile back.", "Can I dunk it?"],
  ["Knock knock!", "Who's there?", "I forgot. It was a long walk."],
  ["My Research Lab found out why babies giggle.", "Why?", "They giggled too much to tell us."],
  ["Which way is the Royal Crib?", "To the middle, until your socks get warm. 🌋"],
  ["I fed my hero a whole cake. Now he calls himself Sir Cake."],
  ["A snowflake! No, wait. Feathers. Who's having a pillow fight without me?"],
  ["Is anyone awake?", "No.", "Me neither. 😴"],
];

/** Answers that fit whatever a player has written into the chat. */
export const CHAT_ANSWERS: readonly string[] = [
  "Hihi! 😄",
  "I was just about to nap…",
  "Who has a spare cookie?",
  "That's what my teddy says, too!",
  "Say that again? I had a pillow on my head.",
  "I read it to my babies and they clapped. 👏",
  "Ooh, tell us more!",
  "One moment, I have to put down my sandwich.",
  "You sound nice. Come by for cocoa one day! ☕",
  "My hero nodded. Or he fell asleep.",
  "I wrote that down. In crayon. 🖍️",
  "I'm telling Nana!",
  "Haha! Now there's milk in my nose. 🥛",
  "Goo goo! That's baby for hooray.",
];

/**
 * Answers to a player's letter, which must fit whatever was written, since nobody reads it.
 * unheard puts the lines heard longest ago first and picks from the first four of these seven. A
 * line just sent moves to the end, so at least three others reach the player before it can return.
 * Lines not heard yet tie and keep the order of this list: the very first answer is one of the top
 * four. Letters are compared word for word, so a line that is reworded counts as new.
 */
export const LETTER_ANSWERS: readonly string[] = [
  "What a lovely letter! My babies wave back. 👋",
  "Thank you! Shall we be buddies?",
  "Sorry, I was asleep. What did you say?",
  "Your letter smells of cookies. Send more!",
  "I read it twice, once upside down. Good both ways.",
  "A real letter, just for me! It goes under my pillow.",
  "My babies are drawing you a picture. It will be very orange. 🖍️",
];

/**
 * A line with a gap for the player's name. It is a function because the name is known just when
 * somebody speaks: callers pick one at random and call it with the username at once. unheard
 * compares fixed strings, so it can't be used on these, and the same call may come twice in a row.
 */
type Call = (name: string) => string;

/**
 * One of these is said in the realm's room some seconds after a guest moves in, by the nearest
 * lord whom the guest hasn't blocked. Everybody there can read it, so the name tells who is meant.
 * It is put in unchanged and may stand at the start, in the middle or before a mark, so a new line
 * has to read well with any name. For a guest called Bear7 the second one becomes "Bear7 has moved
 * in! Quick, hide the crumbs!" All three are equally fit for a first meeting, and none relies on
 * another having been said.
 */
export const GREETINGS: readonly Call[] = [
  (name) => `Look, a new Playhouse! Hello, ${name}! 👋`,
  (name) => `${name} has moved in! Quick, hide the crumbs!`,
  (name) => `Welcome, ${name}! Nap time is at noon, and at one, and at two.`,
];

/** What a neighbour calls on the way to a pillow fight. */
export const KNOCKS: readonly Call[] = [
  (name) => `Knock knock, ${name}! My babies want a pillow fight!`,
  (name) => `Fluff up your pillows, ${name}: we're on our way!`,
  (name) => `Who's up for a pillow fight? ${name} is! They just don't know yet. 🪶`,
];

/** What they say when it is over: how it went, and what would have helped. */
export const THANKS: Record<"won" | "lost", readonly Call[]> = {
  won: [
    (name) => `Thanks for the fight, ${name}! A hero on your Cookie Wall might have stopped us.`,
    (name) => `Hooray, feathers everywhere! Put a hero on your wall next time, ${name}.`,
  ],
  lost: [
    (name) => `What a wall, ${name}! My babies are still giggling.`,
    (name) => `${name} wins! We're going home for cocoa. ☕`,
  ],
};
