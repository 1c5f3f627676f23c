import { useState } from 'react';
import { PhoneFrame } from '../phone/PhoneFrame';
import { type DemoFile, demoFiles } from './demos';
import './gallery.css';

const addressOf = ({ kit, name }: DemoFile) => `/gallery?${new URLSearchParams({ kit, name })}`;

const byAddress = () => {
  const { pathname, search } = location;
  return new URLSearchParams(search).has('name') ? pathname + search : undefined;
};

/** Every component of the kits by name; the chosen one runs in a phone beside the list. */
export function Gallery() {
  const [search, setSearch] = useState('');
  const [address, setAddress] = useState(byAddress);
  const found = demoFiles.filter(({ name }) => name.toLowerCase().includes(search.trim().toLowerCase()));
  const kits = [...new Set(found.map(demo => demo.kit))];

  const choose = (next: string) => {
    history.replaceState(null, '', next);
    setAddress(next);
  };

  return (
    <main className="gallery">
      <nav>
        <input
          type="search"
          placeholder={`Search ${demoFiles.length} components`}
          aria-label="Search"
          value={search}
          onChange={event => setSearch(event.target.value)}
        />
        {kits.map(kit => (
          <section key={kit}>
            <h2>{kit}</h2>
            {found
              .filter(demo => demo.kit === kit)
              .map(demo => {
                const to = addressOf(demo);
                return (
                  <a
                    key={to}
                    href={to}
                    aria-current={to === address}
                    onClick={event => {
                      // Without a phone beside the list the demo takes the whole page.
                      if (innerWidth <= 480 || event.metaKey || event.ctrlKey) return;
                      event.preventDefault();
                      choose(to);
                    }}
                  >
                    {demo.name}
                  </a>
                );
              })}
          </section>
        ))}
      </nav>
      <div className="desk">{address && <PhoneFrame address={address} />}</div>
    </main>
  );
}
