/** The unlock of all levels under its older name. */
import { place } from '../../../engine/scene/prefab.ts';
import limitTimePlay from '../LimitTimePlay/prefab.ts';

export default place(limitTimePlay, 'LimitLevel');
