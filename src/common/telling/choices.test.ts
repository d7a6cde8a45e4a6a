/*
 * Checks that a pick made while the callback still runs is dropped, that a refused answer leaves
 * the choice open, and that an accepted one closes it.
 */
import { expect, test } from 'vitest';
import { Node } from '../../engine/scene/Node.ts';
import { Choices } from './Choices.ts';

test('one answer counts, though a second finger lets go of it while the answers leave', () => {
  const nodes = { stay: new Node('stay'), go: new Node('go') };
  const picked: string[] = [];
  const choices = new Choices(nodes, (name) => {
    picked.push(name);
    // The limit ends the recursion if nested picks do get through.
    if (picked.length < 3) choices.pick('go', nodes.go);
    return name === 'stay';
  });
  choices.pick('go', nodes.go);
  choices.pick('stay', nodes.stay);
  choices.pick('go', nodes.go);
  // The first was refused.
  expect(picked).toEqual(['go', 'stay']);
});
