/** A scene of a story while it is open: its clues, its choices and all that it has under way. They end with it. */
import { Label } from '../../engine/parts/Label.ts';
import { Node } from '../../engine/scene/Node.ts';
import type { Hands } from '../hands/Hands.ts';
import { Reach } from '../hands/Reach.ts';
import type { Rule } from '../hands/Rules.ts';
import type { Slots } from '../hands/Slots.ts';
import { LevelClock } from '../level/LevelClock.ts';
import { LevelConstant } from '../level/LevelConstant.ts';
import { fadeMark, markFound, press } from '../telling/accents.ts';
import { Choices } from '../telling/Choices.ts';
import { CloseUp } from '../telling/CloseUp.ts';
import { remark, type Step } from '../telling/Cue.ts';
import type { StoryLevel } from './StoryLevel.ts';
import { awaitPeople } from './StoryPeople.ts';
import { askForVerdict } from './StoryVerdict.ts';
import type { Clue, Outcome, StoryScene } from './storyData.ts';

const { AUDIO_URL } = LevelConstant;

/** Seconds until a picture has its size. */
const GROWN = 0.42;

export class OpenScene {
  /** Timelines and timers of the scene hang on it. */
  private readonly script = new Node('script');
  private readonly choices: Choices;
  private readonly clues: readonly string[];
  private reach: Reach | undefined;
  private found = 0;
  /** What has a ring around it. */
  private readonly marked = new Set<Node>();
  private settled = false;
  private deadline: LevelClock | undefined;
  /** Opens the input that a clue's line has closed. */
  private listened = () => {};

  constructor(
    private readonly level: StoryLevel,
    private readonly data: StoryScene,
    private readonly name: string,
    private readonly slots: Slots,
  ) {
    const node = level.sceneNode(name);
    if (node) node.active = true;
    node?.addChild(this.script);
    this.clues = level.past.has(name) ? [] : Object.keys(data.clues ?? {});
    slots.reset(data.people ? 0 : this.places);
    this.count(!data.people);
    this.choices = new Choices(this.buttons(), (choice, picked) => this.choose(choice, picked));
  }

  /** The player may act when the scene's opening is over. */
  begin(done: () => void): void {
    const release = this.level.phase.hold();
    this.play(this.data.enter, () => {
      release();
      const people = Object.entries(this.data.people ?? {}).filter(
        ([who]) => !this.level.past.has(`${this.name}/${who}`),
      );
      if (people.length) {
        this.reach = awaitPeople(
          this.level,
          Object.fromEntries(people),
          (...all) => this.play(...all),
          (who, to) => {
            this.level.past.add(`${this.name}/${who}`);
            if (to) this.level.goOn({ to });
            else this.search();
          },
        );
      } else this.search();
      done();
    });
  }

  /** From now on clues can be found. */
  private search(): void {
    if (this.data.people) {
      this.slots.reset(this.places);
      this.count();
      const layer = this.level.find('itemLayer');
      if (layer) layer.active = true;
    }
    this.reach = this.reachOf();
    this.reach.open();
    const task = this.data.task && this.level.texts?.lines?.[this.data.task]?.[1];
    if (task) this.level.speech.post(task);
    if (!this.clues.length) this.finish();
  }

  /** Nothing goes on that the scene has begun. */
  stop(): void {
    this.deadline?.stop();
    this.script.destroy();
  }

  leave(): void {
    this.listened();
    this.stop();
    this.reach?.close();
    for (const slot of this.slots.nodes) slot.off();
    const node = this.level.sceneNode(this.name);
    if (node) node.active = false;
  }

  /** Nothing has to be found: all of the picture is seen while nobody chooses. */
  get isTold(): boolean {
    return !this.data.people && !this.data.verdict && !this.places;
  }

  get hands(): Hands | undefined {
    return this.reach?.hands;
  }

  /** Shows what can be chosen, for as long as there is time. What was asked stands there meanwhile. */
  offer(): void {
    const { level, places } = this;
    // Without clues there is nothing below the picture.
    if (places) level.view.shut();
    level.speech.keep();
    this.choices.offer();
    // The picture may still be growing.
    this.script.after(GROWN, () => level.bringIn(this.choices.written));
    const { late } = this.data;
    if (!late || this.deadline) return;
    this.deadline = new LevelClock(this.level, late.seconds, {
      onEnd: () => {
        this.choices.leave();
        this.level.speech.release();
        this.level.goOn(late);
      },
    });
    this.deadline.start();
  }

  private play(steps: readonly Step[] = [], done?: () => void): void {
    this.level.run(steps, done, this.script);
  }

  // --- clues ----------------------------------------------------------------------------------

  private reachOf(): Reach {
    const { listens } = this.level.options;
    return new Reach(this.level, {
      rows: [
        ...this.clues.flatMap((name) => this.insisting(name)),
        ...(this.data.rules ?? []),
        ...this.clues.flatMap((name) => this.rowsOf(name)),
        ...this.wrongIdeas(),
        ...Object.entries(this.data.also ?? {}).map(([on, clue]): Rule => ({ on, find: clue })),
      ],
      spends: ({ find }) => find !== undefined && !listens,
      onRow: (thing, { runs, find, done, do: how }) => {
        if (done) {
          this.level.past.add(`${this.name}/${done}`);
          this.level.withdraw(done);
        }
        if (!find && how !== 'over') this.level.playClickSound();
        this.play(runs);
        // What it took to find it bears no ring.
        if (find) this.collect((this.clueOf(find)?.takes && this.level.find(find)) || thing, find);
      },
      onMiss: (thing, gesture) => {
        if (gesture.kind === 'drop') this.level.excuse(gesture.at);
        else this.readAgain(thing);
      },
    });
  }

  /** Most clues are tapped; some have to be tried on something first, and say so. */
  private rowsOf(name: string): Rule[] {
    const { id, onto, takes } = this.clueOf(name) ?? {};
    if (!onto && !takes) return [{ on: name, find: name }];
    return [
      { do: 'drop', on: takes ?? name, onto: takes ? name : onto, find: name },
      { on: name, unless: [name], again: true, runs: [remark(`${id}?`)] },
    ];
  }

  /** Whoever taps it again is told, too: what is done by trying it happens by itself. */
  private insisting(name: string): Rule[] {
    const { onto, takes } = this.clueOf(name) ?? {};
    if (!onto && !takes) return [];
    const tried = this.data.rules?.find((row) => row.find === name && row.do === 'drop');
    const { needs = [], seen = [], runs = [] } = tried ?? {};
    return [{ on: name, nth: 2, find: name, needs, seen, runs }];
  }

  /** The line 'egg@witch' answers the egg let go on the witch, and lets it be carried there. */
  private wrongIdeas(): Rule[] {
    const scene = this.level.sceneNode(this.name);
    return this.level.refusals.flatMap((line): Rule[] => {
      const [on = '', onto = ''] = line.split('@');
      if (!scene?.find(on) || !scene.find(onto)) return [];
      return [{ on, do: 'drop', onto, again: true, runs: [remark(line)] }];
    });
  }

  /** In the row, for what is known to be there. */
  private get places(): number {
    return Math.min(this.clues.filter((name) => !this.clueOf(name)?.extra).length, this.wanted);
  }

  private get wanted(): number {
    return Math.min(this.clues.length, this.data.enough ?? this.clues.length);
  }

  private clueOf(name: string): Clue | undefined {
    const entry = this.data.clues?.[name];
    return typeof entry === 'string' ? { id: entry } : entry;
  }

  private collect(thing: Node, name: string): void {
    const clue = this.clueOf(name);
    if (!clue) return;
    const { level, slots } = this;
    const nth = ++this.found;
    level.past.add(`${this.name}/${name}`);
    this.count();
    const { choices, verdict, to } = this.data;
    if (nth === this.wanted && !choices && !verdict) level.settle({ to });
    level.withdraw(clue.tip ?? clue.id);
    void level.playRemoteSound(level.options.listens ? AUDIO_URL.CLICK : AUDIO_URL.SUC);
    for (const one of this.marked) fadeMark(one);
    markFound(thing);
    this.marked.add(thing);
    const slot = slots.reserve();
    slots.fill(slot, clue.id, level.texts?.names?.[clue.id]);
    const { hides, covers = thing.get(CloseUp) !== undefined, chooses } = clue;
    if (chooses) slot?.on('end', () => this.choices.pick(chooses, slot));
    if (hides !== undefined) {
      const free = covers ? level.phase.hold() : () => {};
      level.node.after(hides, free);
      this.script.after(hides, () => {
        thing.active = false;
      });
    }
    this.read(clue, () => {
      // Only the last clue's line moves the story on, also when another line cuts it off.
      if (nth === this.wanted) this.finish();
    });
  }

  private read(clue: Clue, then: () => void = () => {}): void {
    const { level } = this;
    if (level.options.listens) {
      // One finger may find it while another lets go of it.
      this.listened();
      this.listened = level.phase.hold();
    }
    const done = () => {
      this.listened();
      if (this.script.isValid) then();
    };
    const speak = (line: string, next: () => void) => {
      if (!level.say(line, clue.bubble, { done: next, always: true })) next();
    };
    speak(clue.id, () => speak(`${clue.id}b`, done));
  }

  /** What was found tells its line once more. */
  private readAgain(thing: Node): void {
    const clue = this.clueOf(thing.key);
    if (clue && this.level.options.listens && this.reach?.rules.done.has(thing.key)) this.read(clue);
  }

  private count(shown = true): void {
    const label = this.level.dict.count?.getBelow(Label);
    const { counted } = this.data;
    const caption = counted === true ? '找出可疑点：' : counted;
    if (label) label.text = shown && caption && this.clues.length ? `${caption}${this.found}/${this.clues.length}` : '';
  }

  /** All clues are found: choose, or go on. */
  private finish(): void {
    if (this.settled) return;
    this.settled = true;
    this.level.past.add(this.name);
    for (const name of this.clues) {
      const clue = this.clueOf(name);
      if (clue) this.level.withdraw(clue.tip ?? clue.id);
    }
    const { leave, choices, to, offers, verdict } = this.data;
    for (const one of this.marked) fadeMark(one);
    // What a clue tells is no question.
    if (this.clues.length) this.level.speech.forget();
    if (this.data.task) this.level.speech.release();
    this.play(leave, () => {
      if (verdict) {
        this.slots.reset(0);
        this.level.circleAnswers(verdict);
        this.reach = askForVerdict(
          this.level,
          verdict,
          (outcome) => this.follow(outcome),
          (id) => this.isKnown(id),
        );
      } else if (!choices) this.level.goOn({ to }, (seconds, next) => this.script.after(seconds, next));
      else if (!offers) this.offer();
    });
  }

  /** People are known, and clues when they have been found. */
  private isKnown(id: string): boolean {
    const { past, options } = this.level;
    const places = Object.entries(options.scenes).flatMap(([scene, { clues = {} }]) =>
      Object.entries(clues).flatMap(([thing, clue]) =>
        (typeof clue === 'string' ? clue : clue.id) === id ? `${scene}/${thing}` : [],
      ),
    );
    return !places.length || places.some((place) => past.has(place));
  }

  // --- choices --------------------------------------------------------------------------------

  /** The nodes of the choices, with their words on them. */
  private buttons(): Record<string, Node> {
    const { level, name: scene } = this;
    const nodes: Record<string, Node> = {};
    for (const [name, { after = [] }] of Object.entries(this.data.choices ?? {})) {
      const node = level.find(name);
      if (!node) {
        level.report(`no choice '${name}' in ${scene}`);
        continue;
      }
      const text = level.texts?.buttons?.[`${scene}/${name}`];
      const label = node.getBelow(Label);
      if (text && label) label.text = text;
      node.active = false;
      if (after.every((done) => level.past.has(done))) nodes[name] = node;
    }
    return nodes;
  }

  private choose(name: string, picked: Node): boolean {
    const { level } = this;
    const choice: Outcome | undefined = this.data.choices?.[name];
    const isReady =
      (choice?.needs?.every((step) => this.reach?.rules.done.has(step)) ?? true) &&
      (!choice?.during || level.find(choice.during)?.active === true);
    const outcome = isReady ? choice : choice?.otherwise;
    // What has to come first is told, and the question stays.
    if (level.phase.isOpen && choice && !outcome) level.say(`${choice.tip}?`);
    if (!level.phase.isOpen || !outcome) return false;
    this.deadline?.stop();
    if (outcome.tip) level.withdraw(outcome.tip);
    level.speech.release();
    level.past.add(`${this.name}/${name}`);
    level.settle(outcome);
    const release = level.phase.hold();
    const go = () => {
      release();
      this.choices.leave();
      if (this.isTold) level.view.open(undefined, { whole: true });
      this.follow(outcome);
    };
    if (!level.options.listens) level.playClickSound();
    this.script.after(press(picked), go);
    return true;
  }

  /** What an outcome shows, and where it leads. */
  private follow(outcome: Outcome): void {
    const { level } = this;
    level.settle(outcome);
    const release = level.phase.hold();
    this.play(outcome.runs, () => {
      release();
      level.goOn(outcome);
    });
  }
}
