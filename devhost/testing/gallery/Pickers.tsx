import { LargeSecondaryButton } from '@norvane/ui/src/buttons/SecondaryButton';
import { formatDate, ScrollPickerTimeMode } from '@norvane/ui/src/picker/dateText';
import { ScrollPickerAddressModal } from '@norvane/ui/src/picker/ScrollPickerAddressModal';
import { ScrollPickerTimeModal } from '@norvane/ui/src/picker/ScrollPickerTimeModal';
import { useState } from 'react';
import { Sample } from './Sample';
import { useTexts } from './texts';

const cities: Record<string, string[]> = {
  北京市: ['东城区', '西城区', '朝阳区'],
  广东省: ['广州市', '深圳市', '珠海市', '佛山市', '东莞市', '中山市'],
  贵州省: ['贵阳市', '黔西南布依族苗族自治州', '黔东南苗族侗族自治州'],
  新疆维吾尔自治区: ['乌鲁木齐市', '克孜勒苏柯尔克孜自治州'],
  香港特别行政区: [],
};

const provinces = Object.entries(cities).map(([name, names], province) => ({
  id: province + 1,
  name,
  regions: names.map((city, index) => ({ id: 100 * (province + 1) + index, name: city })),
}));

const regionData = [{ id: 4496, name: '中国', regions: provinces }];

/** A button with the last choice opens each picker. */
export function Pickers() {
  const texts = useTexts();
  const [open, setOpen] = useState('');

  const sheet = <Value,>(name: string, choose: (value: Value) => void) => ({
    visible: open === name,
    confirmButtonTitle: texts.confirm,
    onPressClose: { onPress: () => setOpen(''), clickEvent: { key: 'gallery' } },
    onPressConfirm: {
      clickEvent: { key: 'gallery' },
      onPress(value: Value) {
        choose(value);
        setOpen('');
      },
    },
  });
  return (
    <>
      {Object.values(ScrollPickerTimeMode).map(mode => (
        <Sample key={mode} start={new Date(1990, 5, 9)}>
          {(date, setDate) => (
            <>
              <LargeSecondaryButton title={`${mode}: ${formatDate(date)}`} onPress={() => setOpen(mode)} />
              <ScrollPickerTimeModal
                {...sheet(mode, setDate)}
                title={texts.birthday}
                mode={mode}
                date={date}
              />
            </>
          )}
        </Sample>
      ))}
      <Sample start="2-201">
        {(region, setRegion) => (
          <>
            <LargeSecondaryButton title={`region: ${region}`} onPress={() => setOpen('region')} />
            <ScrollPickerAddressModal
              {...sheet('region', setRegion)}
              title={texts.region}
              region={region}
              regionData={regionData}
            />
          </>
        )}
      </Sample>
    </>
  );
}
