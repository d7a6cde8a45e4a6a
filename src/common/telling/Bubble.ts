/** Marks a bubble as somebody's: whatever that speaker says is shown there. */
import { Component } from '../../engine/scene/Component.ts';

export class Bubble extends Component {
  /** The speaker's name as the lines have it, without a kind of voice. */
  speaker = '';
}
