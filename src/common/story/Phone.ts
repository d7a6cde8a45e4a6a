/** A phone on which people write to each other. Chats go on line by line; the player types, sends, and may read again. */
import type { TouchEvent } from '../../engine/input/touch.ts';
import { Label } from '../../engine/parts/Label.ts';
import { ScrollView } from '../../engine/parts/ScrollView.ts';
import { Component } from '../../engine/scene/Component.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { SceneLevel } from '../level/SceneLevel.ts';
import { hide, hop, type Mention, naming, type Step, sequence } from '../telling/Cue.ts';

/** How far below its place a chat comes from. */
const BELOW = 700;
/** Seconds in which a bubble would fade; lines of a chat stay. */
const FADES = 0.3;
/** Seconds for a typed character. */
const KEY = 0.1;
/** Way within which a finger has tapped, and not scrolled. */
const STILL = 30;

export class Phone extends Component {
  /** The chat that goes on, also while the player looks at the list. */
  private chat: Node | undefined;
  /** Lets the next line come before its time. */
  private hurry: (() => void) | undefined;

  override onLoad(): void {
    this.node.find('emptyNode')?.on('end', (event) => {
      if (isTap(event)) this.hurry?.();
    });
    for (const part of this.parts) {
      part.child('sendLayer')?.on('end', (event) => event.stop());
      part.find('btn_return')?.on('end', (event) => {
        event.stop();
        this.turnTo('chatList_part');
      });
    }
    for (const entry of this.entries) {
      entry.on('end', (event) => {
        event.stop();
        this.turnTo(entry.key.replace('item', 'part'));
      });
    }
  }

  /** The list and the chats. */
  private get parts(): readonly Node[] {
    return this.node.find('emptyNode')?.children ?? [];
  }

  private get entries(): readonly Node[] {
    return this.node.find('chatList_part')?.child('mask/content')?.children ?? [];
  }

  /** Shows one of them, or none. */
  private turnTo(name?: string): Node | undefined {
    for (const part of this.parts) part.active = part.key === name;
    return this.parts.find((part) => part.active);
  }

  /** Takes the phone out; the chat is in the list from now on. */
  open(name: string): void {
    this.node.active = true;
    this.node.opacity = 255;
    this.turnTo();
    for (const entry of this.entries) if (entry.key === `${name}_item`) entry.active = true;
  }

  begin(name: string, slides: boolean): void {
    const part = this.turnTo(`${name}_part`);
    this.chat = part;
    for (const tool of ['btn_return', 'hint']) this.tool(tool, false);
    for (const tool of ['sendLayer', 'skip']) this.tool(tool, true);
    if (!part || !slides) return;
    const { y } = part;
    part.y = y - BELOW;
    part.tween().to(0.5, { y }, { ease: 'quadOut' }).start();
  }

  /** A line appears below the others. */
  post(line: string): void {
    const bubble = this.chat?.find(`${line}_msg`);
    if (!bubble) return;
    bubble.active = true;
    hop(bubble, 1.04);
    this.chat?.child('mask')?.get(ScrollView)?.scrollTo(1);
  }

  /** Goes on after so many seconds, or when the player, who has read the line, taps the chat. */
  read(line: string, level: SceneLevel, scope: Node, next: () => void): void {
    const goOn = () => {
      if (this.hurry !== early) return;
      this.hurry = undefined;
      next();
    };
    const early = () => {
      level.stopSound(line);
      scope.after(0, goOn);
    };
    this.hurry = early;
    scope.after(level.secondsOf(line) - FADES, goOn);
  }

  tool(name: string, shown: boolean): void {
    const node = this.chat?.find(name);
    if (node) node.active = shown;
  }

  /** What stands beside the button. */
  write(text: string): void {
    const label = this.chat?.child('sendLayer/lbl')?.get(Label);
    if (label) label.text = text;
  }

  /** The button may be tapped, once. */
  await(sent: () => void): void {
    const button = this.chat?.child('sendLayer/btn_send');
    if (!button) return;
    const look = (isReady: boolean) => {
      this.tool('img_1', isReady);
      this.tool('img_2', !isReady);
      hop(button, 1.2);
    };
    look(true);
    button.off();
    button.on(
      'end',
      () => {
        this.write('');
        look(false);
        sent();
      },
      { once: true },
    );
  }

  /** Everything can be read again until the player taps beside it. */
  rest(done: () => void): void {
    this.tool('skip', false);
    for (const tool of ['btn_return', 'hint']) this.tool(tool, true);
    const screen = this.node.find('emptyNode');
    const tapped = (event: TouchEvent) => {
      if (!isTap(event)) return;
      screen?.off('end', tapped);
      done();
    };
    screen?.on('end', tapped);
  }
}

const isTap = ({ x, y, startX, startY }: TouchEvent): boolean => Math.hypot(x - startX, y - startY) <= STILL;

type Act = (phone: Phone, level: SceneLevel, scope: Node, next: () => void) => void;

const onPhone = (mentions: readonly Mention[], act: Act): Step =>
  naming([{ kind: 'node', name: 'p2' }, ...mentions], (level, scope, next) => {
    const phone = level.find('p2')?.get(Phone);
    if (phone && level instanceof SceneLevel) act(phone, level, scope, next);
    else next();
  });

/** A chat opens: it slides in with a ring, or is simply there. */
export const chat = (name: string, slides = true): Step =>
  onPhone(
    [
      { kind: 'node', name: `${name}_part` },
      { kind: 'sound', name: 'phoneP' },
    ],
    (phone, level, scope, next) => {
      phone.open(name);
      scope.after(1, () => {
        if (slides) level.playSound('phoneP');
        phone.begin(name, slides);
        scope.after(0.7, next);
      });
    },
  );

/** Lines come in one by one, each with the time to read it. */
export const post = (...lines: readonly string[]): Step =>
  sequence(
    ...lines.map((line) =>
      onPhone(
        [
          { kind: 'line', name: line },
          { kind: 'node', name: `${line}_msg` },
        ],
        (phone, level, scope, next) => {
          level.speech.forget();
          level.playEffect('message');
          level.playSound(line);
          phone.post(line);
          phone.read(line, level, scope, next);
        },
      ),
    ),
  );

/** The player's own line types itself and waits for the button. */
export const send = (line: string): Step =>
  sequence(
    onPhone([{ kind: 'sound', name: 'write' }], (phone, level, scope, next) => {
      const text = level.texts?.lines?.[line]?.[1] ?? '';
      const type = (count: number) => {
        phone.write(text.slice(0, count));
        scope.after(KEY, () => {
          if (count < text.length) type(count + 1);
          else {
            level.stopSound('write');
            phone.await(() => {
              if (scope.isValid) next();
            });
          }
        });
      };
      level.playSound('write', true);
      type(1);
    }),
    post(line),
  );

/** The chat is over: the player reads on, in the list too, and puts the phone away with a tap. */
export const putAway: Step = sequence(
  onPhone([{ kind: 'node', name: 'emptyNode', isAsked: true }], (phone, _level, scope, next) =>
    phone.rest(() => {
      if (scope.isValid) next();
    }),
  ),
  hide('p2', 0.2),
);
