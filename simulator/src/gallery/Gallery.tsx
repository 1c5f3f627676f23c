import { useState } from 'react';
import { PhoneFrame } from '../phone/PhoneFrame';
import { type Shown, shown } from './demos';
import './gallery.css';

const addressOf = ({ kit, name }: Shown) => `/gallery?${new URLSearchParams({ kit, name })}`;

/** The page's own address if it names a component, otherwise that of the first component. */
function firstAddress() {
  const { pathname, search } = location;
  return new URLSearchParams(search).has('name') ? pathname + search : addressOf(shown[0]!);
}

/** A list of all components. The chosen one runs in a phone beside it. */
export function Gallery() {
  const [search, setSearch] = useState('');
  const [address, setAddress] = useState(firstAddress);
  const found = shown.filter(({ name }) => name.toLowerCase().includes(search.trim().toLowerCase()));
  const kits = [...new Set(found.map(({ kit }) => kit))];

  const choose = (next: string) => {
    history.replaceState(null, '', next);
    setAddress(next);
  };

  return (
    <main className="gallery">
      <nav>
        <input
          type="search"
          placeholder={`Search ${shown.length} components`}
          aria-label="Search"
          value={search}
          onChange={event => setSearch(event.target.value)}
        />
        {kits.map(kit => (
          <section key={kit}>
            <h2>{kit}</h2>
            {found
              .filter(one => one.kit === kit)
              .map(one => {
                const to = addressOf(one);
                return (
                  <a
                    key={to}
                    href={to}
                    aria-current={to === address}
                    onClick={event => {
                      // A narrow window has no phone beside the list, so the demo opens as a page.
                      if (innerWidth <= 480 || event.metaKey || event.ctrlKey) return;
                      event.preventDefault();
                      choose(to);
                    }}
                  >
                    {one.name}
                  </a>
                );
              })}
          </section>
        ))}
      </nav>
      <div className="desk">
        <PhoneFrame address={address} />
      </div>
    </main>
  );
}
