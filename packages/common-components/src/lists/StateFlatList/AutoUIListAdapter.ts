/*
 * Lets a list adapter bring its own changes to the screen. The parent class changes rows and
 * status in place; afterwards a new copy goes to the registered view, for which the new object is
 * the reason to render. Before a view is registered the changes are still made, but nobody is
 * told.
 */
import { ListAdapter, type ListOptions, type LoadStatus } from './ListAdapter';

/** The component that shows an adapter. It receives each new copy. */
export interface AdapterView<Row> {
  setState: (change: { adapter: AutoUIListAdapter<Row> }) => void;
}

interface AutoUIOptions<Row> extends ListOptions<Row> {
  listView?: AdapterView<Row>;
  isUpdateUIWhenStatusChange?: boolean;
}

/** An adapter that renders its list again after each change, so that the screen needs no state for it. */
export class AutoUIListAdapter<Row = unknown> extends ListAdapter<Row> {
  private view: AdapterView<Row> | undefined;
  readonly isUpdateUIWhenStatusChange: boolean;

  constructor(options: AutoUIOptions<Row> = {}) {
    super(options);
    this.view = options.listView;
    this.isUpdateUIWhenStatusChange = options.isUpdateUIWhenStatusChange !== false;
  }

  get listView() {
    return this.view;
  }

  setAdapterView(view: AdapterView<Row>): this {
    this.view = view;
    return this;
  }

  updateUI(): this {
    // The adapter serves as the options of its own copy, so rows, status, listeners, view and this
    // flag are all taken over.
    if (this.isUpdateUIWhenStatusChange) this.view?.setState({ adapter: new AutoUIListAdapter(this) });
    return this;
  }

  override appendList(page?: Row[] | null): this {
    super.appendList(page);
    return this.updateUI();
  }

  /**
   * Does not tell the view. The parent's `appendList` calls this method halfway, and `appendList`
   * above then updates the view once, with rows and status complete. After a direct call,
   * `updateUI` brings the rows to the screen.
   */
  override updateList(rows?: Row[] | null): this {
    super.updateList(rows);
    return this;
  }

  /**
   * Without `true` the rows are gone from the adapter, while the screen keeps the old ones until
   * the next update.
   */
  override reset(isDrawn = false): this {
    super.reset();
    return isDrawn ? this.updateUI() : this;
  }

  override setLoading(loading?: boolean | LoadStatus): this {
    super.setLoading(loading);
    return this.updateUI();
  }

  override setLoadFail(failed?: boolean): this {
    super.setLoadFail(failed);
    return this.updateUI();
  }

  override setLoadAll(all?: boolean): this {
    super.setLoadAll(all);
    return this.updateUI();
  }
}
