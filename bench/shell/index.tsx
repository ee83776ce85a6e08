// What any app of these libraries costs before it does anything: two plain screens in a stack, inside a drawer.
import { createDrawerNavigator } from '@react-navigation/drawer';
import { NavigationContainer, useNavigation } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { registerRootComponent } from 'expo';
import { FlatList, Pressable, Text, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

const Drawer = createDrawerNavigator();
const Stack = createStackNavigator();
/**
 * Built once, outside the component, so that the list gets the same array at each render. The
 * texts run from "Baris 1" to "Baris 2000" and are all different, which lets them serve as keys
 * too.
 */
const rows = Array.from({ length: 2000 }, (_, index) => `Baris ${index + 1}`);

function First() {
  // The type names just the one call that is used; the name passed to it has to match a
  // Stack.Screen below.
  const navigation = useNavigation<{ navigate(name: string): void }>();
  return (
    <View>
      <Text>Beranda</Text>
      <Pressable role="button" onPress={() => navigation.navigate('Second')}>
        <Text>Daftar</Text>
      </Pressable>
    </View>
  );
}

const Second = () => (
  <FlatList
    data={rows}
    keyExtractor={row => row}
    renderItem={({ item }) => (
      <View style={{ height: 72, padding: 16 }}>
        <Text>{item}</Text>
      </View>
    )}
  />
);

/**
 * A list mounts rows by the height it can show. With flex: 1 the card takes the height of the
 * screen instead of growing with its 2,000 rows.
 */
const Screens = () => (
  <Stack.Navigator screenOptions={{ headerShown: false, cardStyle: { flex: 1 } }}>
    <Stack.Screen name="First" component={First} />
    <Stack.Screen name="Second" component={Second} />
  </Stack.Navigator>
);

registerRootComponent(() => (
  <SafeAreaProvider>
    <NavigationContainer>
      <Drawer.Navigator screenOptions={{ headerShown: false }}>
        <Drawer.Screen name="Screens" component={Screens} />
      </Drawer.Navigator>
    </NavigationContainer>
  </SafeAreaProvider>
));
